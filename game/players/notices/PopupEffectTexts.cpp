// The texts of the effect popup, in the stored order of the languages.
#include "players/notices/PopupEffectPanel.h"

// Holds the popup's wording as three blocks of nine rows, one block for each effect and one row
// for each language. The blocks stand in the order cash, condition, team spirit, the same as the
// effect numbers in PopupEffectPanel.cpp, and English is row 1 of each. A row has the title, the
// word for the level, and two pieces of the sentence about the bonus. In the Arabic rows the third
// string is the sentence's end and the fourth its beginning, the reverse of English. Rows must
// keep their places, because a language is found by position alone.
const std::array<std::array<PopupEffectPanel::Texts, 9>, 3> PopupEffectPanel::texts{{
    {{
        {"نقدي", "مستوى ", "% لكل مباراة ", "تمت إضافة مكافأة بنسبة "},
        {"Cash", "Level ", "Added ", "% Cash bonus per match"},
        {"Argent", "Niveau ", "Ajouté ", "% Bonus en argent par match "},
        {"Dinheiro", "Nível ", "Adicionado ", "% Bónus em dinheiro por partida"},
        {"Efectivo", "Nivel ", "Añadido ", "% Bonificación en efectivo por partida"},
        {"Nakit", "Seviye ", "Eklendi ", " Maç başına % Nakit bonusu"},
        {"Tiền mặt", "Cấp ", "Tăng ", "% Tiền nhận được sau mỗi trận đấu"},
        {"現金", "レベル ", "追加した", " 試合ごとの現金ボーナスの割合"},
        {"현금", "레벨 ", "추가 ", "매치당 % 현금 보너스"},
    }},
    {{
        {"حالة", "مستوى ", " لاعبين لكل مباراة", "زيادة مستوى واحد شرط "},
        {"Condition", "Level ", "Increase condition ", " random player(s)"},
        {"Condition", "Niveau ", "Augmenter la condition", " joueur(s) aléatoire(s)"},
        {"Estado", "Nível ", "Aumentar condição  ", " jogador(es) aleatório(s)"},
        {"Condición", "Nivel ", "Aumentar condición ", " jugador(es) aleatorio(s)"},
        {"Koşul", "Seviye ", "Artış koşul ", " rastgele oyuncu(lar)"},
        {"Phong độ", "Cấp ", "Tăng phong độ ", " cầu thủ ngẫu nhiên"},
        {"状態", "レベル ", "増加条件 ", "  ランダムなプレイヤー "},
        {"상태", "레벨 ", "상태 증가 ", " 무작위 플레이어(들) "},
    }},
    {{
        {"العمل بروح الفريق الواحد", "مستوى ", " نقاط ", "يزيد من روح الفريق بمقدار"},
        {"Team Spirit", "Level ", "Increases ", " points Team Spirit"},
        {"Esprit d'équipe", "Niveau ", "Augmenter ", " points Esprit d'équipe "},
        {"Espírito de equipa", "Nível ", "Aumento  ", " pontos Espírito de equipa"},
        {"Trabajo en equipo", "Nivel ", "Aumentar  ", " puntos Espíritu de equipo."},
        {"Takım çalışması", "Seviye ", "Takım Ruhunu ", "puan artırır "},
        {"Tinh thần đồng đội", "Cấp ", "Tăng  ", " điểm Tinh thần đồng đội"},
        {"チームスピリット", "レベル ", "増加  ", " ポイント チームスピリット"},
        {"팀 스피릿", "수준 ", "증가  ", " 포인트 팀 스피릿 "},
    }},
}};
