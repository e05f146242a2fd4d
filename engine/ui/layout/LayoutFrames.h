// Frames: pieces of layout with gaps, in any room of assets/frames/. An element that is named like a frame's file stands for that frame.
//
//     <Frame title="" close="">                                     <Note title="Hello" left="40" top="40">
//         <Image class="sheet">                                         <Text field="message"/>
//             <Text key="$title"/>                                      <Button slot="buttons" key="OK" click="Agree"/>
//             <Button if="$close" click="$close"/>                  </Note>
//             <Content/>
//             <Row if="$buttons"><Content name="buttons" width="360"/></Row>
//         </Image>
//     </Frame>
//
// The attributes of <Frame> are its parameters with their defaults; $title or $(title) stands for the value, and an attribute that
// becomes empty is left out. `if` keeps an element when its value is neither empty nor "false", `unless` when it is. A slot's name
// is true when something is put into it. What else a <Content> says holds for each element put there, unless that says otherwise.
// All other attributes of the element go to the frame's root; `component`, `class` and `field` are added to the root's own.
// Unlike an included file a frame is open: its fields and calls are those of the file that uses it.
//
// A piece that only one layout repeats stands in that file, first inside its root, and says what it is called there:
//
//     <Frame element="Figure" key="" value="">
//         <Row><Text key="$key"/><Text field="$value"/></Row>
//     </Frame>
#pragma once

namespace pugi {
class xml_node;
}

namespace LayoutFrames {
// Takes the layout's own frames out of its root; only Has and Expand still see them.
void SetOwnAside(pugi::xml_node root);
bool Has(pugi::xml_node element);
// Puts the frame, filled, in the element's place and returns it. Throws if they don't fit together.
pugi::xml_node Expand(pugi::xml_node element);
}  // namespace LayoutFrames
