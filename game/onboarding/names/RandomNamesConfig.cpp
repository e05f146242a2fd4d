// English, French, Portuguese, Spanish, Turkish, Vietnamese, Japanese, Korean.
#include "onboarding/names/RandomInformationStartGame.h"

// A row's place is its meaning: Draw reads row language - 1, so the rows must stay in this order,
// and a new language goes at the end, here and in the club names alike. Each row needs exactly 15
// names; one too many doesn't compile, but one too few leaves an empty name that can be drawn.
// Every name must also pass NameRules::IsValid, with 4 to 15 UTF-16 units. The Japanese ones have
// just four, and the Korean ones reach four only through the Latin letter after their three
// syllables.
constinit const NameLists RandomUsernameStartGame::listAllUsername{{
    {"Tom Ashby", "Ben Marsh", "Sam Tilly", "Joe Frost", "Ian Brook", "Max Dover", "Leo Finch", "Roy Acton", "Dan Hurst", "Ned Cole",
     "Kit Lowe", "Rob Reed", "Lee Stone", "Jim Platt", "Ray Holt"},
    {"Luc Moreau", "Rémi Faure", "Théo Marin", "Loïc Perrin", "Hugo Carré", "Noé Vidal", "Léo Roussel", "Guy Mercier", "Yves Collet",
     "Marc Béraud", "René Aubry", "Éric Tessier", "Paul Royer", "Alain Huet", "Jules Hamon"},
    {"João Brito", "Rui Matos", "Gil Simões", "Beto Faria", "Nuno Leão", "Caio Prado", "Luís Paiva", "Davi Falcão", "Tomás Neto",
     "Edu Rocha", "José Aguiar", "Ivo Romão", "Vítor Reis", "Léo Duarte", "André Couto"},
    {"Teo Muñoz", "José Vega", "Raúl Soto", "Iván Rey", "Luis Peña", "Blas Ríos", "Hugo León", "Abel Mora", "Juan Cano", "Leo Ibáñez",
     "Saúl Gil", "Noé Bravo", "Pau Marín", "Óscar Paz", "Adán Luna"},
    {"Can Işık", "Ali Güneş", "Emre Çınar", "Ege Doğan", "Mert Özkan", "Efe Şahin", "Burak Yücel", "Deniz Koç", "Arda Kılıç", "Oğuz Tekin",
     "Selim Ateş", "Barış Erdem", "Cem Öztürk", "Gökhan Uçar", "İlker Aydın"},
    {"Van An", "Minh Khoa", "Duc Long", "Gia Bao", "Tan Loi", "Quoc Viet", "Hoang Nam", "Bao Khanh", "Anh Tuan", "Thanh Tung", "Ngoc Son",
     "Huu Phuc", "Cong Danh", "Xuan Loc", "Le Van Tai"},
    {"青木大輝", "石川健太", "上田翔平", "遠山直樹", "小川悠斗", "片山雄太", "木下拓也", "久保田蓮", "小松和也", "坂口陽介", "杉山達也",
     "高木誠一", "西村優斗", "浜田隆司", "森川春樹"},
    {"김도윤X", "이서준Y", "박하준Z", "최지호A", "정수호B", "강민재C", "조예준D", "윤시우E", "장현우F", "임지안G", "한태양H", "오은호I",
     "서준혁K", "신다온L", "권우진M"},
}};

// The rows stand in the same order as those of the managers' names, since one language number
// picks from both tables. The longest name here, "Thunder United", has 14 units, one below the
// limit. No name in the Japanese and Korean rows yields a valid short name: most have no Latin
// letter, and those that end in "FC" have only two.
constinit const NameLists RandomClubName::listAllNameClub{{
    {"Storm FC", "Eagles", "Dragons", "Warriors", "Stars FC", "Panthers", "Giants", "Lions FC", "Wolves", "Knights", "Hawks FC", "Bulls",
     "Tigers", "Wizards", "Hunters"},
    {"Tornade", "Aigles", "Dragons", "Guerriers", "Étoiles", "Panthères", "Géants", "Lions FC", "Loups", "Chevaliers", "Faucons",
     "Taureaux", "Tigres", "Magiciens", "Chasseurs"},
    {"Furacão", "Águias FC", "Corvos", "Espartanos", "Relâmpago", "Fênix", "Guardiões", "Titãs", "Lealdade", "Vikings", "Renascer", "Fúria",
     "Rápidos", "Invencíveis", "Heróis"},
    {"Toros FC", "Águilas", "Dragones", "Guerreros", "Estrellas", "Panteras", "Gigantes", "Leones", "Lobos FC", "Caballeros", "Halcones",
     "Toros", "Tigres", "Magos FC", "Cazadores"},
    {"Kartallar", "Şimşekler", "Ejderhalar", "Savaşçılar", "Yıldızlar", "Panterler", "Devler", "Aslanlar", "Kurtlar", "Şövalyeler",
     "Atmacalar", "Boğalar", "Kaplanlar", "Büyücüler", "Avcılar"},
    {"Blaze FC", "Thunder United", "Phoenix Lions", "Galaxy Stars", "Avalanche", "FusionFl", "StrikerS", "Impact Eagles", "DynamoD",
     "SpiritBreak", "BlazeBBB", "StormS", "Fusion Fury", "Lightning", "Phoenix Kel"},
    {"サムライFC", "トラファンズ", "ドラゴンズ", "ウルヴズ", "フェニックス", "サクラス", "スターズ", "タイガース", "サンダー", "レイヴンズ",
     "イーグルス", "スパルタンズ", "レジェンズ", "パンサーズ", "キングス"},
    {"번개 FC", "파워하우스", "드래곤스", "와일드캣스", "블루제이스", "페가수스", "아틀라스", "트라이엄프", "호랑이들", "아틀라스",
     "페가수스", "블루제이스", "와일드캣스", "파워하우스", "트라이엄프"},
}};
