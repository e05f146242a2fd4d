// English, French, Portuguese, Spanish, Turkish, Vietnamese, Japanese, Korean.
#include "onboarding/names/RandomInformationStartGame.h"

constinit const NameLists RandomUsernameStartGame::listAllUsername{{
    {"Tom Ashby", "Ben Marsh", "Sam Tilly", "Joe Frost", "Ian Brook", "Max Dover", "Leo Finch", "Roy Acton", "Dan Hurst", "Ned Cole", "Kit Lowe", "Amy Reed", "Eve Stone", "Zoe Platt", "Mia Holt"},
    {"Luc Moreau", "Rémi Faure", "Théo Marin", "Loïc Perrin", "Hugo Carré", "Noé Vidal", "Léa Roussel", "Zoé Mercier", "Yves Collet", "Marc Béraud", "Inès Aubry", "Éric Tessier", "Paul Royer", "Chloé Huet", "Jules Hamon"},
    {"João Brito", "Rui Matos", "Ana Simões", "Inês Faria", "Nuno Leão", "Caio Prado", "Luís Paiva", "Davi Falcão", "Tomás Neto", "Bia Rocha", "José Aguiar", "Ivo Romão", "Vítor Reis", "Lia Duarte", "André Couto"},
    {"Ana Muñoz", "José Vega", "Raúl Soto", "Iván Rey", "Luis Peña", "Eva Ríos", "Hugo León", "Inés Mora", "Juan Cano", "Leo Ibáñez", "Sara Gil", "Noé Bravo", "Pau Marín", "Óscar Paz", "Aída Luna"},
    {"Can Işık", "Ali Güneş", "Emre Çınar", "Ece Doğan", "Mert Özkan", "Efe Şahin", "Burak Yücel", "Deniz Koç", "Ayşe Kılıç", "Oğuz Tekin", "Selin Ateş", "Barış Erdem", "Cem Öztürk", "Gökhan Uçar", "İpek Aydın"},
    {"Van An", "Minh Khoa", "Duc Long", "Gia Bao", "Thu Ha", "Quoc Viet", "Hoang Nam", "Bao Chau", "Anh Tuan", "Thanh Tung", "Ngoc Mai", "Huu Phuc", "Kim Ngan", "Xuan Loc", "Le Van Tai"},
    {"青木大輝", "石川健太", "上田翔平", "遠山直樹", "小川悠斗", "片山美咲", "木下拓也", "久保田蓮", "小松和也", "坂口陽菜", "杉山達也", "高木誠一", "西村優子", "浜田隆司", "森川春香"},
    {"김도윤X", "이서준Y", "박하준Z", "최지호A", "정수아B", "강민재C", "조예린D", "윤시우E", "장현우F", "임지안G", "한태양H", "오은서I", "서준혁K", "신다온L", "권우진M"},
}};

constinit const NameLists RandomClubName::listAllNameClub{{
    {"Storm FC", "Eagles", "Dragons", "Warriors", "Stars FC", "Panthers", "Giants", "Lions FC", "Wolves", "Knights", "Hawks FC", "Bulls", "Tigers", "Wizards", "Hunters"},
    {"Tornade", "Aigles", "Dragons", "Guerriers", "Étoiles", "Panthères", "Géants", "Lions FC", "Loups", "Chevaliers", "Faucons", "Taureaux", "Tigres", "Magiciens", "Chasseurs"},
    {"Furacão", "Águias FC", "Corvos", "Espartanos", "Relâmpago", "Fênix", "Guardiões", "Titãs", "Lealdade", "Vikings", "Renascer", "Fúria", "Rápidos", "Invencíveis", "Heróis"},
    {"Toros FC", "Águilas", "Dragones", "Guerreros", "Estrellas", "Panteras", "Gigantes", "Leones", "Lobos FC", "Caballeros", "Halcones", "Toros", "Tigres", "Magos FC", "Cazadores"},
    {"Kartallar", "Şimşekler", "Ejderhalar", "Savaşçılar", "Yıldızlar", "Panterler", "Devler", "Aslanlar", "Kurtlar", "Şövalyeler", "Atmacalar", "Boğalar", "Kaplanlar", "Büyücüler", "Avcılar"},
    {"Blaze FC", "Thunder United", "Phoenix Lions", "Galaxy Stars", "Avalanche", "FusionFl", "StrikerS", "Impact Eagles", "DynamoD", "SpiritBreak", "BlazeBBB", "StormS", "Fusion Fury", "Lightning", "Phoenix Kel"},
    {"サムライFC", "トラファンズ", "ドラゴンズ", "ウルヴズ", "フェニックス", "サクラス", "スターズ", "タイガース", "サンダー", "レイヴンズ", "イーグルス", "スパルタンズ", "レジェンズ", "パンサーズ", "キングス"},
    {"번개 FC", "파워하우스", "드래곤스", "와일드캣스", "블루제이스", "페가수스", "아틀라스", "트라이엄프", "호랑이들", "아틀라스", "페가수스", "블루제이스", "와일드캣스", "파워하우스", "트라이엄프"},
}};
