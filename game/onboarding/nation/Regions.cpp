/*
 * Finds a nation's index from the place of its code in one string, so the codes must keep the
 * order of the nations.
 */
#include "onboarding/nation/Regions.h"

// In the order of the nations; "--" is one without a code of its own.
static constexpr std::string_view codes =
    "-- AF AL DZ AD AO AG AR AM AU AT AZ BS BH BD BB BY BE BZ BJ BT BO BA BW BR BN BG BF BI CI CV KH CM CA CF TD CL CN CO KM "
    "CG CR HR CU CY CZ CD DK DJ DM DO EC EG SV GQ ER EE SZ ET FJ FI FR GA GM GE DE GH GR GD GT GN GW GY HT VA HN HU IS IN ID "
    "IR IQ IE IL IT JM JP JO KZ KE KI KW KG LA LV LB LS LR LY LI LT LU MG MW MY MV ML MT MH MR MU MX FM MD MC MN ME MA MZ MM "
    "NA NR NP NL NZ NI NE NG KP MK NO OM PK PW PS PA PG PY PE PH PL PT QA RO RU RW KN LC VC WS SM ST SA SN RS SC SL SG SK SI "
    "SB SO ZA KR SS ES LK SD SR SE CH SY TJ TZ TH TL TG TO TT TN TR TM TV UG UA AE GB US UY UZ VU VE VN YE ZM ZW -- CW -- -- "
    "XK AW -- -- BM MS NC -- ";

int NationOfRegion(std::string_view code) {
    constexpr std::size_t letters = 2;
    // Each entry takes three characters, two letters and a blank: "DZ" stands at 9 and gives 9 / 3
    // = 3. The blank at the end of every line keeps this step where the lines join. Lower case
    // isn't matched and gives 0.
    for (std::size_t at = 0; at < codes.size(); at += letters + 1)
        if (codes.substr(at, letters) == code) return static_cast<int>(at / (letters + 1));
    return 0;
}
