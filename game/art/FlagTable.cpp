/*
 * Holds the flag designs as plain text, one string per nation number, for Flag to look up by index
 * and draw. There is no logic here: the position of a string in the array is its key, so
 * inserting, removing or reordering entries changes which flag a number gets, and the numbers in
 * the trailing comments are a help for counting. Two designs appear twice, at 34 and 207 and at 46
 * and 199, because each number needs its own entry.
 */
#include "art/FlagTable.h"

// Tokens are split by one space: background first, then charges from bottom to top. "hr1k2g1
// cw,28.5,20,5.5 *w,33.5,20,3" means red, black and green bands with shares 1, 2, 1, a white
// crescent of radius 5.5 and a white star of radius 3. Adjacent literals join into one entry, so a
// piece that ends a token needs its own trailing space, and a forgotten comma would merge two
// flags and shift those after them. Keep the size equal to the number of entries: a larger one
// leaves empty strings, which Flag cannot read.
const std::array<std::string_view, 208> FlagTable{
    "ht ow,30,20,13 ob,30,20,11 "
    "pg,M21,14Q25,9,31,10L33,14L28,16L27,20L22,19ZM32,19L39,17Q41,22,37,27L33,26ZM24,23L29,24L28,29Q25,28,23,26Z",  // 0 World Wide
    "vkrg ow,30,20,5.5 or,30,20,3.5 ow,30,20,2",                                                                    // 1 Afghanistan
    "hr Ek,30,20,13",                                                                                               // 2 Albania
    "vgw cr,30,20,8.5 *r,34,20,4",                                                                                  // 3 Algeria
    "vbyr rr,25.5,15,9,8 oR,30,23,4.5 ry,30,15,4.5,5 ry,25.5,20,4.5,4",                                             // 4 Andorra
    "hrk cy,30,20,8 *y,31,19,4",                                                                                    // 5 Angola
    "hr pk,M3,3H57L30,37Z sy,30,17,6 pb,M14.1,17H45.9L40.3,24H19.7Z pw,M19.7,24H40.3L30,37Z",                       // 6 Antigua and Barbuda
    "hsws sy,30,20,4.5",                                                                                            // 7 Argentina
    "hrbo",                                                                                                         // 8 Armenia
    "hn J,3,3,27,17 *w,16.5,29,4.5 *w,44,8.5,2.6 *w,44,31,2.6 *w,37,18,2.6 *w,51,16,2.6 *w,47,22,1.6",              // 9 Australia
    "hrwr",                                                                                                         // 10 Austria
    "hsrg cw,28.5,20,5 *w,33,20,2.8",                                                                               // 11 Azerbaijan
    "htyt Tk",                                                                                                      // 12 Bahamas
    "hr pw,M3,3H17L23,6.4L17,9.8L23,13.2L17,16.6L23,20L17,23.4L23,26.8L17,30.2L23,33.6L17,37H3Z",                   // 13 Bahrain
    "hG or,27,20,9.5",                                                                                              // 14 Bangladesh
    "vnyn pk,M29,11L30,8L31,11V30H29ZM23,11L25,13V18Q25,21,29,21V23Q23,23,23,18ZM37,11L35,13V18Q35,21,31,21V23Q37,23,37,18Z",  // 15
                                                                                                                               // Barbados
    "hr2g1 rw,3,3,8,34 pr,M7,5L9.5,9L7,13L4.5,9ZM7,16L9.5,20L7,24L4.5,20ZM7,27L9.5,31L7,35L4.5,31Z",                           // 16 Belarus
    "vkyr",                                                                                                                    // 17 Belgium
    "hr1b8r1 ow,30,20,10 og,30,20,8.5 ow,30,20,7 oz,30,20,3.5",                                                                // 18 Belize
    "hyr rg,3,3,21,34",                                                                                                        // 19 Benin
    "dyo pw,M15,31L20,25L24,26L26,21L31,21L32,16L38,15L42,9L46,8L44,13L40,18L36,19L35,24L30,25L28,29L23,29L18,33Z",            // 20 Bhutan
    "hryg oz,30,20,4 ob,30,20,2.5",                                                                                            // 21 Bolivia
    "hn py,M20,3H51V37Z *w,16.5,5.5,2.4 *w,22,11.8,2.4 *w,27.5,18,2.4 *w,33,24.2,2.4 *w,38.5,30.4,2.4",   // 22 Bosnia and Herzegovina
    "hs5w1k3w1s5",                                                                                        // 23 Botswana
    "hg py,M7,20L30,6L53,20L30,34Z on,30,20,8.5 pw,M21.7,18Q31,16,38,22.5L37.2,24.5Q30,18.7,21.5,20.5Z",  // 24 Brazil
    "ey5w2k2y5 or,30,20,5 cy,30,19,3,-90",                                                                // 25 Brunei
    "hwgr",                                                                                               // 26 Bulgaria
    "hrg *y,30,20,6.5",                                                                                   // 27 Burkina Faso
    "hr pg,M3,3L30,20L3,37ZM57,3L30,20L57,37Z xw ow,30,20,9 *r,30,15.5,3 *r,25.8,23,3 *r,34.2,23,3",      // 28 Burundi
    "vowg",                                                                                               // 29 Côte d'Ivoire
    "hb6w1r1w1b3 Oy,23,24.5,7.5,1.4,10",                                                                  // 30 Cape Verde
    "hb1r2b1 pw,M20,27V23H22V17L24.5,13L27,17V19H28.2V12L30,8L31.8,12V19H33V17L35.5,13L38,17V23H40V27Z",  // 31 Cambodia
    "vgry *y,30,20,5.5",                                                                                  // 32 Cameroon
    "vr1w2r1 Lr,30,20,11",                                                                                // 33 Canada
    "hbwgy rr,26,3,8,34 *y,12,7.5,3.6",                                                                   // 34 Central African Republic
    "vnyr",                                                                                               // 35 Chad
    "hwr rb,3,3,18,17 *w,12,11.5,5.5",                                                                    // 36 Chile
    "hr *y,13,12,6.5 *y,22.5,6.5,2.2 *y,26,11,2.2 *y,26,16.5,2.2 *y,22.5,21,2.2",                         // 37 China
    "hy2b1r1",                                                                                            // 38 Colombia
    "hywrb Tg cw,10,20,5.5 *w,12.5,20,2.6",                                                               // 39 Comoros
    "dg4y2r4",                                                                                            // 40 Congo
    "hb1w1r2w1b1",                                                                                        // 41 Costa Rica
    "hrwb rw,24,11,12,14 rr,24,11,12,14 "
    "pw,M27,11h3v3.5h-3ZM33,11h3v3.5h-3ZM24,14.5h3v3.5h-3ZM30,14.5h3v3.5h-3ZM27,18h3v3.5h-3ZM33,18h3v3.5h-3ZM24,21.5h3v3.5h-3ZM30,21."
    "5h3v3.5h-3Z",                                                                                        // 42 Croatia
    "hbwbwb Tr *w,11.5,20,5.5",                                                                           // 43 Cuba
    "hw po,M17,18L24,14L32,14.5L43,8.5L36,17L30,21.5L21,22Z pg,M20,26Q30,33,40,26L39,29Q30,35.5,21,29Z",  // 44 Cyprus
    "hwr Tb",                                                                                             // 45 Czech Republic
    "ds5y1r2y1s5 *y,12,10.5,5.5",                                                             // 46 Democratic Republic of the Congo
    "hr Nw",                                                                                  // 47 Denmark
    "hsg Tw *r,11.5,20,5",                                                                    // 48 Djibouti
    "hg +wk or,30,20,9 og,30,20,4.5",                                                         // 49 Dominica
    "hbr rr,30,3,27,17 rb,30,20,27,17 +w og,30,20,2.5",                                       // 50 Dominican Republic
    "hy2b1r1 oz,30,19,6 os,30,19,4.3 og,30,20.5,2.5",                                         // 51 Ecuador
    "hrwk Ey,30,20,5.5",                                                                      // 52 Egypt
    "hbwb og,30,20,5 oy,30,20,3",                                                             // 53 El Salvador
    "hgwr Tb og,31,19,2.6 rz,30.4,20,1.2,4",                                                  // 54 Equatorial Guinea
    "hgb pr,M3,3L57,20L3,37Z oy,16,20,6 or,16,20,4.5 ry,15.4,16,1.2,8",                       // 55 Eritrea
    "hbkw",                                                                                   // 56 Estonia
    "hb3y1r7y1b3 pk,M19,20Q30,12,41,20Q30,28,19,20Z pw,M30,16Q37,16.5,41,20Q37,23.5,30,24Z",  // 57 Eswatini
    "hgyr ob,30,20,8 *y,30,20,6",                                                             // 58 Ethiopia
    "hs J,3,3,27,17 pw,M38,14H51V23Q51,29,44.5,31Q38,29,38,23Z pr,M38,14H51V18H38ZM43.6,18H45.4V30.5H43.6ZM38,22H51V24H38Z",  // 59 Fiji
    "hw Nb",                                                                                                                  // 60 Finland
    "vbwr",                                                                                                                   // 61 France
    "hgyb",                                                                                                                   // 62 Gabon
    "hr6w1b4w1g6",                                                                                                            // 63 Gambia
    "hw +r "
    "pr,M15,7.5h2v3h3v2h-3v3h-2v-3h-3v-2h3ZM43,7.5h2v3h3v2h-3v3h-2v-3h-3v-2h3ZM15,24.5h2v3h3v2h-3v3h-2v-3h-3v-2h3ZM43,24.5h2v3h3v2h-"
    "3v3h-2v-3h-3v-2h3Z",                                                                      // 64 Georgia
    "hkry",                                                                                    // 65 Germany
    "hryg *k,30,20,6",                                                                         // 66 Ghana
    "hbwbwbwbwb rb,3,3,19,18.9 pw,M10.6,3h3.8v7.5h7.6v3.8h-7.6v6.6h-3.8v-6.6h-7.6v-3.8h7.6Z",  // 67 Greece
    "hr py,M8,8H52L30,20ZM8,32H52L30,20Z pg,M8,8L30,20L8,32ZM52,8L30,20L52,32Z or,30,20,5.5 *y,30,20,4.5 *y,30,5.5,1.9 *y,17,5.5,1.9 "
    "*y,43,5.5,1.9 *y,30,34.5,1.9 *y,17,34.5,1.9 *y,43,34.5,1.9",                                 // 68 Grenada
    "vsws og,30,20,5 ow,30,20,3.2 Wg,30,19.5,2.4",                                                // 69 Guatemala
    "vryg",                                                                                       // 70 Guinea
    "hyg rr,3,3,18,34 *k,12,20,5.5",                                                              // 71 Guinea-Bissau
    "hg pw,M3,3L57,20L3,37Z py,M3,5L52,20L3,35Z pk,M3,3L31,20L3,37Z pr,M3,5.5L27,20L3,34.5Z",     // 72 Guyana
    "hbr rw,23,14,14,12 og,30,20,4.5 rz,29.4,18,1.2,6",                                           // 73 Haiti
    "vyw oa,43.5,16,5 oy,43.5,16,3.4 py,M38,25L40,23L50,32L48,34Z pa,M49,25L47,23L37,32L39,34Z",  // 74 Holy See
    "hbwb *b,30,20,2.6 *b,22,16.8,2.2 *b,38,16.8,2.2 *b,22,23.2,2.2 *b,38,23.2,2.2",              // 75 Honduras
    "hrwg",                                                                                       // 76 Hungary
    "hb Nwr",                                                                                     // 77 Iceland
    "howg on,30,20,5 ow,30,20,3.8 on,30,20,1.4 rn,29.6,16,0.8,8 rn,26,19.6,8,0.8",                // 78 India
    "hrw",                                                                                        // 79 Indonesia
    "hgwr rr,29.3,15.5,1.4,9 cr,27.6,20,3.6,180 cr,32.4,20,3.6",                                  // 80 Iran
    "hrwk rg,20,18.5,5,3 rg,27,17,2,4.5 rg,30.5,18.5,4,3 rg,36.5,17,2,4.5",                       // 81 Iraq
    "vgwo",                                                                                       // 82 Ireland
    "hw rb,3,7,54,4.6 rb,3,28.4,54,4.6 6b,30,20,6.5 6w,30,20,3.6",                                // 83 Israel
    "vgwr",                                                                                       // 84 Italy
    "hg pk,M3,3L30,20L3,37ZM57,3L30,20L57,37Z xy",                                                // 85 Jamaica
    "hw or,30,20,9.5",                                                                            // 86 Japan
    "hkwg Tr *w,11.5,20,4",                                                                       // 87 Jordan
    "ht sy,30,16,7 py,M17,22Q30,36,43,22Q39,33,30,33Q21,33,17,22Z",                               // 88 Kazakhstan
    "hk5w1r5w1g5 pw,M20,9L40,31L38.6,32L18.6,10ZM40,9L20,31L21.4,32L41.4,10Z pr,M30,7Q38,20,30,33Q22,20,30,7Z "
    "pk,M30,11Q34,20,30,29Q26,20,30,11Z ow,30,20,2",  // 89 Kenya
    "hr sy,30,20,7 Wy,30,8,4.5 rb,3,21.5,54,15.5 "
    "pw,M3,24Q9.75,20.5,16.5,24T30,24T43.5,24T57,24V27Q50.25,30.5,43.5,27T30,27T16.5,27T3,27ZM3,31Q9.75,27.5,16.5,31T30,31T43.5,31T57,"
    "31V34Q50.25,37.5,43.5,34T30,34T16.5,34T3,34Z",                                      // 90 Kiribati
    "hgwr pk,M3,3L17,14.3V25.7L3,37Z",                                                   // 91 Kuwait
    "hr sy,30,20,11 or,30,20,5 oy,30,20,3.8 pr,M26,19.4h8v1.2h-8ZM29.4,16h1.2v8h-1.2Z",  // 92 Kyrgyzstan
    "hr1b2r1 ow,30,20,7",                                                                // 93 Laos
    "hR2w1R2",                                                                           // 94 Latvia
    "hr1w2r1 Ag,30,20,8.5",                                                              // 95 Lebanon
    "hbwg pk,M23,24Q30,21,37,24L31.5,17L31,15H29L28.5,17Z",                              // 96 Lesotho
    "hrwrwrwrwrwr rn,3,3,15.5,15.45 *w,10.75,10.7,5.5",                                  // 97 Liberia
    "hr1k2g1 cw,28.5,20,5.5 *w,33.5,20,3",                                               // 98 Libya
    "hbr py,M9,15L8,8L11.5,11L14.5,6L17.5,11L21,8L20,15Z",                               // 99 Liechtenstein
    "hygr",                                                                              // 100 Lithuania
    "hrws",                                                                              // 101 Luxembourg
    "hrg rw,3,3,18,34",                                                                  // 102 Madagascar
    "hkrg sr,30,14.3,6.5 rr,3,14.33,54,11.34",                                           // 103 Malawi
    "hrwrwrwrwrwrwrw rn,3,3,27,19.4 cy,13,12.7,7 sy,20.5,12.7,5.5",                      // 104 Malaysia
    "hr rG,12,10,36,20 cw,30,20,7.5",                                                    // 105 Maldives
    "vgyr",                                                                              // 106 Mali
    "vwr pa,M8.5,6h3v3h3v3h-3v3h-3v-3h-3v-3h3Z",                                         // 107 Malta
    "hn po,M3,36L57,6V13Z pw,M3,37L57,13V21Z sw,14,12.5,7",                              // 108 Marshall Islands
    "hr1g5r1 cy,30,17,8,-90 *y,30,14.5,4",                                               // 109 Mauritania
    "hrbyg",                                                                             // 110 Mauritius
    "vgwr Ez,30,20,6",                                                                   // 111 Mexico
    "hs *w,30,9.5,3.8 *w,30,30.5,3.8 *w,19,20,3.8 *w,41,20,3.8",                         // 112 Micronesia
    "vbyr Ez,30,20,7 rr,28.5,19,3,4",                                                    // 113 Moldova
    "hrw",                                                                               // 114 Monaco
    "vrbr ry,8,20,1.8,12 ry,14.2,20,1.8,12 oy,12,17,2.4 "
    "py,M12,8Q15,12,12,14Q9,12,12,8ZM10.5,22h3v2h-3ZM10.5,26h3v2h-3ZM10.5,30h3v2h-3Z",                         // 115 Mongolia
    "hy rr,6,6,48,28 Ey,30,20,10.5",                                                                           // 116 Montenegro
    "hr *G,30,20.5,9 *r,30,20.5,5",                                                                            // 117 Morocco
    "hg5w1k5w1y5 Tr *y,11.5,20,6 rw,8.5,20.5,6,1.5",                                                           // 118 Mozambique
    "hygr *w,30,21,12",                                                                                        // 119 Myanmar
    "db5w1r3w1g5 sy,13.5,11,6",                                                                                // 120 Namibia
    "hn8y1n8 sw,15,29,5",                                                                                      // 121 Nauru
    "hw pb,M15,4L42,20H28L42,36H15Z pr,M17.5,8L36.5,18.4H23.5L37,34H17.5Z cw,22.5,15.5,3.2,-90 sw,23,28,4.2",  // 122 Nepal
    "hrwb",                                                                                                    // 123 Netherlands
    "hn J,3,3,27,17 *w,44,9,3.4 *r,44,9,2.2 *w,44,30.5,3.6 *r,44,30.5,2.4 *w,37.5,18,3.4 *r,37.5,18,2.2 *w,50.5,16.5,3.2 "
    "*r,50.5,16.5,2",                                                // 124 New Zealand
    "hbwb py,M30,14.8L35.5,24.5H24.5Z ps,M30,17.2L33.4,23.3H26.6Z",  // 125 Nicaragua
    "howg oo,30,20,4.5",                                             // 126 Niger
    "vgwg",                                                          // 127 Nigeria
    "hb3w1r9w1b3 ow,21,20,7 *r,21,20,6.5",                           // 128 North Korea
    "hr "
    "py,M3,3H11L30,20ZM25.5,3H34.5L30,20ZM49,3H57L30,20ZM57,15.5V24.5L30,20ZM57,37H49L30,20ZM34.5,37H25.5L30,20ZM11,37H3L30,20ZM3,24."
    "5V15.5L30,20Z or,30,20,7.5 oy,30,20,6",                                                         // 129 North Macedonia
    "hr Nwn",                                                                                        // 130 Norway
    "hwrg rr,3,3,14,34 pw,M6.5,8L8,6.5L13.5,12L12,13.5ZM13.5,8L12,6.5L6.5,12L8,13.5ZM9,6H11V14H9Z",  // 131 Oman
    "vw1G3 cw,36,20,8.5 *w,41,15.5,3.4",                                                             // 132 Pakistan
    "hs oy,27,20,9.5",                                                                               // 133 Palau
    "hkwg Tr",                                                                                       // 134 Palestine State
    "hw rr,30,3,27,17 rb,3,20,27,17 *b,16.5,11.5,5.5 *r,43.5,28.5,5.5",                              // 135 Panama
    "hr pk,M3,3L57,37H3Z *w,12,30,3 *w,20,27,2.6 *w,12,20,2.6 *w,26,33,2.6 *w,6.5,26,2 Wy,40,13,8",  // 136 Papua New Guinea
    "hrwb og,30,20,4.8 ow,30,20,3.8 *y,30,20,3",                                                     // 137 Paraguay
    "vrwr",                                                                                          // 138 Peru
    "hbr Tw sy,11.5,20,5",                                                                           // 139 Philippines
    "hwr",                                                                                           // 140 Poland
    "vg2r3 oy,24.6,20,8 pr,M19.5,14.5H29.7V21Q29.7,25,24.6,26.5Q19.5,25,19.5,21Z "
    "pw,M21.5,16.5H27.7V21Q27.7,23.5,24.6,24.5Q21.5,23.5,21.5,21Z ob,24.6,20,1.6",  // 141 Portugal
    "hR "
    "pw,M3,3H18L23,4.9L18,6.8L23,8.7L18,10.6L23,12.4L18,14.3L23,16.2L18,18.1L23,20L18,21.9L23,23.8L18,25.7L23,27.6L18,29.4L23,31.3L18,"
    "33.2L23,35.1L18,37H3Z",                                              // 142 Qatar
    "vbyr",                                                               // 143 Romania
    "hwbr",                                                               // 144 Russia
    "hs2y1g1 sy,47,11,5",                                                 // 145 Rwanda
    "dg5y1k4y1r5 *w,21,25.7,4 *w,39,14.3,4",                              // 146 Saint Kitts and Nevis
    "hs pw,M30,6L42,33H18Z pk,M30,10L40.5,33H19.5Z py,M30,20L42,33H18Z",  // 147 Saint Lucia
    "vb1y2g1 pg,M24.5,10L29,16.5L24.5,23L20,16.5ZM35.5,10L40,16.5L35.5,23L31,16.5ZM30,18.5L34.5,25L30,31.5L25.5,25Z",  // 148 Saint
                                                                                                                       // Vincent and
                                                                                                                       // the Grenadines
    "hr rn,3,3,27,17 *w,16.5,6.5,2.2 *w,16.5,16.5,2.6 *w,11.5,10.5,2.2 *w,21.5,9.5,2.2 *w,19.5,13,1.4",                // 149 Samoa
    "hws og,30,20,6 oy,30,19.5,4.2 os,30,20,2.8 pw,M28.6,18h2.8v4h-2.8Z",                                              // 150 San Marino
    "hg2y3g2 Tr *k,32,20,4.6 *k,46,20,4.6",  // 151 Sao Tome and Principe
    "hG rw,14,13.5,7,4.5 rw,23,11,2.5,7 rw,27.5,13.5,6,4.5 rw,35.5,11,2.5,7 rw,40,13.5,6,4.5 "
    "pw,M15,25.5H42V23.5H45V29H42V27.5H15Z",                                                    // 152 Saudi Arabia
    "vgyr *g,30,20,5.5",                                                                        // 153 Senegal
    "hrbw pr,M16,11H28V21Q28,27,22,30Q16,27,16,21Z Ew,22,19,5.2",                               // 154 Serbia
    "hb py,M3,37L21,3H39Z pr,M3,37L39,3H57V14.3Z pw,M3,37L57,14.3V25.7Z pg,M3,37L57,25.7V37Z",  // 155 Seychelles
    "hgws",                                                                                     // 156 Sierra Leone
    "hrw cw,13,11.5,6.5 Ow,19,11.5,3.6,1.2,5",                                                  // 157 Singapore
    "hwbr pw,M10,9H26V22Q26,29,18,33Q10,29,10,22Z pr,M11.5,10.5H24.5V22Q24.5,27.5,18,31Q11.5,27.5,11.5,22Z "
    "pw,M17,12.5H19V15H21.5V17H19V19.5H22.5V21.5H19V26H17V21.5H13.5V19.5H17V17H14.5V15H17Z "
    "pb,M13,26.5Q15.5,23.5,18,25.5Q20.5,23.5,23,26.5Q21,29.2,18,30.6Q15,29.2,13,26.5Z",  // 158 Slovakia
    "hwbr pr,M11,7H23V17Q23,22,17,25Q11,22,11,17Z pb,M12,8H22V17Q22,21.3,17,23.8Q12,21.3,12,17Z "
    "pw,M12,18L14.5,15L17,11L19.5,15L22,18Q21.4,21.3,17,23.8Q12.6,21.3,12,18Z",        // 159 Slovenia
    "db8y1g8 *w,8.5,8,2.2 *w,17.5,8,2.2 *w,13,12.5,2.2 *w,8.5,17,2.2 *w,17.5,17,2.2",  // 160 Solomon Islands
    "hs *w,30,20.5,9",                                                                 // 161 Somalia
    "hrb pw,M3,3H12L31,14H57V26H31L12,37H3Z pg,M3,3H7.5L29,16.5H57V23.5H29L7.5,37H3Z py,M3,7.5L21,20L3,32.5Z "
    "pk,M3,10.5L16.5,20L3,29.5Z",  // 162 South Africa
    "hw pr,M21,20A9,9,0,0,1,39,20A4.5,4.5,0,0,0,30,20A4.5,4.5,0,0,1,21,20Z "
    "pb,M39,20A9,9,0,0,1,21,20A4.5,4.5,0,0,0,30,20A4.5,4.5,0,0,1,39,20Z "
    "pk,M9,10L13.5,6.5L14.3,7.5L9.8,11ZM10.5,12L15,8.5L15.8,9.5L11.3,13ZM12,14L16.5,10.5L17.3,11.5L12.8,15ZM51,10L46.5,6.5L45.7,7.5L50."
    "2,11ZM49.5,12L45,8.5L44.2,9.5L48.7,13ZM48,14L43.5,10.5L42.7,11.5L47.2,15ZM9,30L13.5,33.5L14.3,32.5L9.8,29ZM10.5,28L15,31.5L15.8,"
    "30.5L11.3,27ZM12,26L16.5,29.5L17.3,28.5L12.8,25ZM51,30L46.5,33.5L45.7,32.5L50.2,29ZM49.5,28L45,31.5L44.2,30.5L48.7,27ZM48,26L43.5,"
    "29.5L42.7,28.5L47.2,25Z",      // 163 Republic of Korea
    "hk5w1r5w1g5 Tb *y,11.5,20,5",  // 164 South Sudan
    "hr1y2r1 pr,M14,15.5H23V22Q23,25.5,18.5,26.5Q14,25.5,14,22Z pw,M18.5,17H21.5V20.5H18.5ZM15.5,20.5H18.5V24.5Q16,24,15.5,22Z "
    "py,M14.5,15L14,12L16.5,13.5L18.5,11.5L20.5,13.5L23,12L22.5,15Z",                     // 165 Spain
    "hy rg,6,6,6,28 ro,13,6,6,28 rR,21,6,33,28 Dy,37.5,20,11",                            // 166 Sri Lanka
    "hrwk Tg",                                                                            // 167 Sudan
    "hg2w1r4w1g2 *y,30,20.5,7",                                                           // 168 Suriname
    "hb Ny",                                                                              // 169 Sweden
    "hr rw,27,10,6,20 rw,20,17,20,6",                                                     // 170 Switzerland
    "hrwk *g,22,20.3,4 *g,38,20.3,4",                                                     // 171 Syria
    "hr2w3g2 py,M25,23L24.5,18L27.5,20L30,16.5L32.5,20L35.5,18L35,23Z Oy,30,19,6,0.8,7",  // 172 Tajikistan
    "dg5y1k3y1s5",                                                                        // 173 Tanzania
    "hr1w1n2w1r1",                                                                        // 174 Thailand
    "hr py,M3,3L33,20L3,37Z pk,M3,3L22,20L3,37Z *w,10,20,4.8",                            // 175 Timor-Leste
    "hgygyg rr,3,3,20,20.4 *w,13,13.5,6.5",                                               // 176 Togo
    "hr rw,3,3,26,17 pr,M14,5.5h4v4h4v4h-4v4h-4v-4h-4v-4h4Z",                             // 177 Tonga
    "er7w1k3w1r7",                                                                        // 178 Trinidad and Tobago
    "hr ow,30,20,9.5 cr,30,20,6.5 *r,32.5,20,3.6",                                        // 179 Tunisia
    "hr cw,25,20,9 *w,36,20,4.6",                                                         // 180 Turkey
    "hg rR,9,3,9,34 py,M13.5,5.5L16,9L13.5,12.5L11,9ZM13.5,16.5L16,20L13.5,23.5L11,20ZM13.5,27.5L16,31L13.5,34.5L11,31Z "
    "cw,33,13,5.5,180 Ow,28,11,2.8,0.9,5",  // 181 Turkmenistan
    "hs J,3,3,27,17 *y,37,32,2.4 *y,41,27,2.4 *y,45,31,2.4 *y,43,20,2.4 *y,49,23,2.4 *y,48,14,2.4 *y,53,18,2.4 *y,52,8,2.4 "
    "*y,36,25,2.4",                                      // 182 Tuvalu
    "hkyrkyr ow,30,20,6.5 Wk,29.5,20,4 or,31,16.2,1.2",  // 183 Uganda
    "hby",                                               // 184 Ukraine
    "hgwk rr,3,3,14,34",                                 // 185 United Arab Emirates
    "hn J,3,3,54,34",                                    // 186 United Kingdom
    "hrwrwrwrwrwrwr rn,3,3,25,18.3 "
    "pw,M5,5.5h2v2h-2ZM10,5.5h2v2h-2ZM15,5.5h2v2h-2ZM20,5.5h2v2h-2ZM25,5.5h2v2h-2ZM7.5,9h2v2h-2ZM12.5,9h2v2h-2ZM17.5,9h2v2h-2ZM22.5,"
    "9h2v2h-2ZM5,12.5h2v2h-2ZM10,12.5h2v2h-2ZM15,12.5h2v2h-2ZM20,12.5h2v2h-2ZM25,12.5h2v2h-2ZM7.5,16h2v2h-2ZM12.5,16h2v2h-2ZM17.5,"
    "16h2v2h-2ZM22.5,16h2v2h-2Z",                                                                                   // 187 USA
    "hwbwbwbwbw rw,3,3,20,18.9 sy,13,12.4,7",                                                                       // 188 Uruguay
    "hs5r1w5r1g5 cw,10,9,4 Ow,18,9,2.8,0.9,6",                                                                      // 189 Uzbekistan
    "hrg pk,M3,3H11L30,15H57V25H30L11,37H3Z py,M3,5.5L25,18.8H57V21.2H25L3,34.5V31L20,20L3,9Z cy,8.5,20,3.6",       // 190 Vanuatu
    "hybr *w,18,23.5,1.9 *w,21,20,1.9 *w,25.2,17.8,1.9 *w,30,17,1.9 *w,34.8,17.8,1.9 *w,39,20,1.9 *w,42,23.5,1.9",  // 191 Venezuela
    "hr *y,30,20.5,9",                                                                                              // 192 Vietnam
    "hrwk",                                                                                                         // 193 Yemen
    "hg rr,39,16,6,21 rk,45,16,6,21 ro,51,16,6,21 Wo,48,10,6.5",                                                    // 194 Zambia
    "hgyrkryg Tw *r,11.5,20,6 Wy,11.5,20,4",                                                                        // 195 Zimbabwe
    "hw +r",                                                                                                        // 196 England
    "hb5y1b2 *w,11.5,10,3 *w,19,15,4.2",                                                                            // 197 Curaçao
    "hb xw",                                                                                                        // 198 Scotland
    "ds5y1r2y1s5 *y,12,10.5,5.5",                                                                                   // 199 Congo Dr
    "hb py,M24,19L28,16L31,17L34,15L37,20L35,23L36,27L32,28L30,32L27,28L25,25L22,23Z *w,18.5,12,2 *w,23,9.7,2 *w,27.7,8.5,2 "
    "*w,32.3,8.5,2 *w,37,9.7,2 *w,41.5,12,2",  // 200 Kosovo
    "hs6y1s1y1s2 *w,13,12,6.5 *r,13,12,4.8",   // 201 Aruba
    "hwg Dr,30,21,13 "
    "pr,M26,18L29,7L31,10L34,7.5L35,11L39,11L34,18ZM18,17L14,11L11,13L12.5,9.5L16,8.5L20,14ZM41,24L47,22L49,17L47,18L48.5,13.5L52,"
    "17L50.5,17.5L49,24L42,27Z",                                                                      // 202 Wales
    "hw +r 6w,30,20,8.5 pr,M27.2,18L28.2,16L29.2,15.4L30.2,15.2L31.2,15.6L32.2,17V21L31,24.5H28.6Z",  // 203 Northern Ireland
    "hr J,3,3,27,17 pw,M38,12H50V22Q50,28,44,31Q38,28,38,22Z pg,M38.6,24.5H49.4Q48,28.5,44,30.3Q40,28.5,38.6,24.5Z Dr,44,18.5,4.5",  // 204
                                                                                                                                     // Bermuda
    "hn J,3,3,27,17 ps,M38,12H50V22Q50,28,44,31Q38,28,38,22Z pz,M38.6,24.5H49.4Q48,28.5,44,30.3Q40,28.5,38.6,24.5Z "
    "pk,M43.2,14h1.6v3h3v1.6h-3V24.5h-1.6V18.6h-3V17h3Z",                                           // 205 Montserrat
    "hbrg ok,21,20,9.5 oy,21,20,8.5 pk,M20.2,13h1.6v14h-1.6ZM18,16h6v1.6h-6ZM18.6,20h4.8v3h-4.8Z",  // 206 New Caledonia
    "hbwgy rr,26,3,8,34 *y,12,7.5,3.6",                                                             // 207 Central African Rep
};
