/** A brand on a line of its own, then its models. */
export const phoneLines = `
Apple
  iPhone, iPhone 3G, iPhone 3GS, iPhone 4, iPhone 4s, iPhone 5, iPhone 5c, iPhone 5s, iPhone 6,
  iPhone 6 Plus, iPhone 6s, iPhone 6s Plus, iPhone SE, iPhone 7, iPhone 7 Plus, iPhone 8, iPhone 8 Plus,
  iPhone X, iPhone XR, iPhone XS, iPhone XS Max, iPhone 11, iPhone 11 Pro, iPhone 11 Pro Max,
  iPhone SE (2020), iPhone 12 mini, iPhone 12, iPhone 12 Pro, iPhone 12 Pro Max, iPhone 13 mini, iPhone 13,
  iPhone 13 Pro, iPhone 13 Pro Max, iPhone SE (2022), iPhone 14, iPhone 14 Plus, iPhone 14 Pro,
  iPhone 14 Pro Max, iPhone 15, iPhone 15 Plus, iPhone 15 Pro, iPhone 15 Pro Max, iPhone 16, iPhone 16 Plus,
  iPhone 16 Pro, iPhone 16 Pro Max, iPhone 16e, iPhone 17, iPhone Air, iPhone 17 Pro, iPhone 17 Pro Max,
  iPhone 17e
Huawei
  Ascend D1, Ascend D2, Ascend G300, Ascend G510, Ascend G6, Ascend G600, Ascend G7, Ascend G700,
  Ascend G740, Ascend Mate, Ascend Mate 2, Ascend Mate 7, Ascend P1, Ascend P2, Ascend P6, Ascend P7,
  Ascend W1, Ascend Y200, Ascend Y300, Ascend Y330, Ascend Y520, Ascend Y530, Ascend Y540, Ascend Y550,
  Ascend Y600, Enjoy 5, Enjoy 5s, Enjoy 6, Enjoy 6s, Enjoy 7, Enjoy 7 Plus, Enjoy 7s, Enjoy 8, Enjoy 8 Plus,
  Enjoy 9, Enjoy 9 Plus, Enjoy 9e, Enjoy 9s, Enjoy 10, Enjoy 10 Plus, Enjoy 10e, Enjoy 10s, Enjoy 20,
  Enjoy 20 Plus, Enjoy 20 Pro, Enjoy 20 SE, Enjoy 20e, Enjoy 50, Enjoy 50 Pro, Enjoy 60, Enjoy 60 Pro,
  Enjoy 60X, Enjoy 70, Enjoy 70 Pro, Enjoy 70X, Enjoy Z, G8, G9 Plus, GR3, GR3 2017, GR5, GR5 2017,
  GR5 mini, Mate 8, Mate 9, Mate 9 Lite, Mate 9 Porsche Design, Mate 9 Pro, Mate 10, Mate 10 Lite,
  Mate 10 Porsche Design, Mate 10 Pro, Mate 20, Mate 20 Lite, Mate 20 Porsche RS, Mate 20 Pro, Mate 20 X,
  Mate 20 X 5G, Mate 30, Mate 30 5G, Mate 30 Pro, Mate 30 Pro 5G, Mate 30 RS Porsche Design,
  Mate 30E Pro 5G, Mate 40, Mate 40 Pro, Mate 40 Pro+, Mate 40 RS Porsche Design, Mate 40E, Mate 50,
  Mate 50 Pro, Mate 50 RS Porsche Design, Mate 50E, Mate 60, Mate 60 Pro, Mate 60 Pro+, Mate 60 RS Ultimate,
  Mate 70, Mate 70 Pro, Mate 70 Pro+, Mate 70 RS Ultimate, Mate S, Mate X, Mate X2, Mate X3, Mate X5,
  Mate X6, Mate Xs, Mate XT Ultimate, Nexus 6P, Nova, Nova 2, Nova 2 Lite, Nova 2 Plus, Nova 2i, Nova 2s,
  Nova 3, Nova 3e, Nova 3i, Nova 4, Nova 4e, Nova 5, Nova 5 Pro, Nova 5i, Nova 5i Pro, Nova 5T, Nova 5z,
  Nova 6, Nova 6 5G, Nova 6 SE, Nova 7, Nova 7 5G, Nova 7 Pro 5G, Nova 7 SE, Nova 7i, Nova 8, Nova 8 5G,
  Nova 8 Pro 5G, Nova 8 SE, Nova 8i, Nova 9, Nova 9 Pro, Nova 9 SE, Nova 10, Nova 10 Pro, Nova 10 SE,
  Nova 10z, Nova 11, Nova 11 Pro, Nova 11 SE, Nova 11 Ultra, Nova 11i, Nova 12, Nova 12 Pro, Nova 12 SE,
  Nova 12 Ultra, Nova 12i, Nova 12s, Nova 13, Nova 13 Pro, Nova 14, Nova 14 Pro, Nova 14 Ultra, Nova Flip,
  Nova Lite, Nova Plus, Nova Smart, Nova Y60, Nova Y61, Nova Y70, Nova Y70 Plus, Nova Y71, Nova Y72,
  Nova Y90, Nova Y91, P8, P8 Lite, P8 Lite 2017, P8 Max, P9, P9 Lite, P9 Lite mini, P9 Plus, P10, P10 Lite,
  P10 Plus, P20, P20 Lite, P20 Lite 2019, P20 Pro, P30, P30 Lite, P30 Lite New Edition, P30 Pro,
  P30 Pro New Edition, P40, P40 4G, P40 Lite, P40 Lite 5G, P40 Lite E, P40 Pro, P40 Pro+, P50, P50 Pocket,
  P50 Pro, P50E, P60, P60 Art, P60 Pro, P Smart, P Smart 2019, P Smart 2020, P Smart 2021, P Smart Pro 2019,
  P Smart S, P Smart Z, Pocket 2, Pocket S, Pura 70, Pura 70 Pro, Pura 70 Pro+, Pura 70 Ultra, Pura 80,
  Pura 80 Pro, Pura 80 Pro+, Pura 80 Ultra, Y3, Y3 II, Y3 2017, Y3 2018, Y5, Y5 II, Y5 2017, Y5 2018,
  Y5 2019, Y5 Lite, Y5 Prime 2018, Y5p, Y6, Y6 II, Y6 Pro, Y6 2017, Y6 2018, Y6 2019, Y6 Prime 2018,
  Y6 Pro 2019, Y6p, Y6s, Y7, Y7 2018, Y7 2019, Y7 Prime, Y7 Prime 2018, Y7 Prime 2019, Y7 Pro 2018,
  Y7 Pro 2019, Y7a, Y7p, Y8p, Y8s, Y9 2018, Y9 2019, Y9 Prime 2019, Y9a, Y9s, Y Max
Samsung
  Corby, Galaxy A01, Galaxy A01 Core, Galaxy A02, Galaxy A02s, Galaxy A03, Galaxy A03 Core, Galaxy A03s,
  Galaxy A04, Galaxy A04e, Galaxy A04s, Galaxy A05, Galaxy A05s, Galaxy A06, Galaxy A06 5G, Galaxy A07,
  Galaxy A10, Galaxy A10e, Galaxy A10s, Galaxy A11, Galaxy A12, Galaxy A13, Galaxy A13 5G, Galaxy A14,
  Galaxy A14 5G, Galaxy A15, Galaxy A15 5G, Galaxy A16, Galaxy A16 5G, Galaxy A17, Galaxy A17 5G,
  Galaxy A20, Galaxy A20e, Galaxy A20s, Galaxy A21, Galaxy A21s, Galaxy A22, Galaxy A22 5G, Galaxy A23,
  Galaxy A23 5G, Galaxy A24, Galaxy A25 5G, Galaxy A26 5G, Galaxy A3, Galaxy A3 2016, Galaxy A3 2017,
  Galaxy A30, Galaxy A30s, Galaxy A31, Galaxy A32, Galaxy A32 5G, Galaxy A33 5G, Galaxy A34 5G,
  Galaxy A35 5G, Galaxy A36 5G, Galaxy A40, Galaxy A41, Galaxy A42 5G, Galaxy A5, Galaxy A5 2016,
  Galaxy A5 2017, Galaxy A50, Galaxy A50s, Galaxy A51, Galaxy A51 5G, Galaxy A52, Galaxy A52 5G,
  Galaxy A52s 5G, Galaxy A53 5G, Galaxy A54 5G, Galaxy A55 5G, Galaxy A56 5G, Galaxy A6 2018,
  Galaxy A6+ 2018, Galaxy A6s, Galaxy A60, Galaxy A7, Galaxy A7 2016, Galaxy A7 2017, Galaxy A7 2018,
  Galaxy A70, Galaxy A70s, Galaxy A71, Galaxy A71 5G, Galaxy A72, Galaxy A73 5G, Galaxy A8, Galaxy A8 2016,
  Galaxy A8 Star, Galaxy A8 2018, Galaxy A8+ 2018, Galaxy A80, Galaxy A8s, Galaxy A9 2016, Galaxy A9 2018,
  Galaxy A9 Pro, Galaxy A9 Star, Galaxy A90 5G, Galaxy Ace, Galaxy Ace 2, Galaxy Ace 3, Galaxy Ace 4,
  Galaxy Ace Duos, Galaxy Ace Plus, Galaxy Alpha, Galaxy Beam, Galaxy C5, Galaxy C5 Pro, Galaxy C7,
  Galaxy C7 Pro, Galaxy C8, Galaxy C9 Pro, Galaxy Chat, Galaxy Core, Galaxy Core 2, Galaxy Core Advance,
  Galaxy Core Plus, Galaxy Core Prime, Galaxy Express, Galaxy Express 2, Galaxy F02s, Galaxy F04,
  Galaxy F12, Galaxy F13, Galaxy F14 5G, Galaxy F15, Galaxy F22, Galaxy F23, Galaxy F34, Galaxy F41,
  Galaxy F42 5G, Galaxy F52 5G, Galaxy F54, Galaxy F55, Galaxy F62, Galaxy Fame, Galaxy Fame Lite,
  Galaxy Fold, Galaxy Fold 5G, Galaxy Folder, Galaxy Folder 2, Galaxy Fresh, Galaxy Gio, Galaxy Grand,
  Galaxy Grand 2, Galaxy Grand Neo, Galaxy Grand Neo Plus, Galaxy Grand Prime, Galaxy Grand Prime Plus,
  Galaxy J1, Galaxy J1 2016, Galaxy J1 Ace, Galaxy J1 mini, Galaxy J1 mini Prime, Galaxy J2, Galaxy J2 2016,
  Galaxy J2 Core, Galaxy J2 Prime, Galaxy J2 Pro 2018, Galaxy J3, Galaxy J3 2016, Galaxy J3 2017,
  Galaxy J3 2018, Galaxy J3 Pro, Galaxy J4, Galaxy J4 Core, Galaxy J4+, Galaxy J5, Galaxy J5 2016,
  Galaxy J5 Prime, Galaxy J5 2017, Galaxy J6, Galaxy J6+, Galaxy J7, Galaxy J7 2016, Galaxy J7 Core,
  Galaxy J7 Duo, Galaxy J7 Max, Galaxy J7 Nxt, Galaxy J7 Prime, Galaxy J7 Prime 2, Galaxy J7 Pro,
  Galaxy J7+, Galaxy J8, Galaxy K Zoom, Galaxy M01, Galaxy M01 Core, Galaxy M01s, Galaxy M02, Galaxy M02s,
  Galaxy M04, Galaxy M05, Galaxy M06 5G, Galaxy M10, Galaxy M10s, Galaxy M11, Galaxy M12, Galaxy M13,
  Galaxy M13 5G, Galaxy M14 5G, Galaxy M15 5G, Galaxy M16 5G, Galaxy M20, Galaxy M21, Galaxy M21s,
  Galaxy M22, Galaxy M23 5G, Galaxy M30, Galaxy M30s, Galaxy M31, Galaxy M31 Prime, Galaxy M31s, Galaxy M32,
  Galaxy M32 5G, Galaxy M33 5G, Galaxy M34 5G, Galaxy M35 5G, Galaxy M36 5G, Galaxy M40, Galaxy M42 5G,
  Galaxy M51, Galaxy M52 5G, Galaxy M53 5G, Galaxy M54 5G, Galaxy M55 5G, Galaxy M56 5G, Galaxy M62,
  Galaxy Mega 2, Galaxy Mega 5.8, Galaxy Mega 6.3, Galaxy Mini, Galaxy Mini 2, Galaxy Music, Galaxy Nexus,
  Galaxy Note, Galaxy Note II, Galaxy Note 3, Galaxy Note 3 Neo, Galaxy Note 4, Galaxy Note 5,
  Galaxy Note Edge, Galaxy Note FE, Galaxy Note 7, Galaxy Note 8, Galaxy Note 9, Galaxy Note 10,
  Galaxy Note 10 5G, Galaxy Note 10 Lite, Galaxy Note 10+, Galaxy Note 10+ 5G, Galaxy Note 20,
  Galaxy Note 20 5G, Galaxy Note 20 Ultra, Galaxy Note 20 Ultra 5G, Galaxy On5, Galaxy On6, Galaxy On7,
  Galaxy On7 Prime, Galaxy On8, Galaxy Pocket, Galaxy Pocket 2, Galaxy Pocket Neo, Galaxy R, Galaxy Round,
  Galaxy S, Galaxy S Advance, Galaxy S Duos, Galaxy S Duos 2, Galaxy S Duos 3, Galaxy S Plus, Galaxy S II,
  Galaxy S II Plus, Galaxy S III, Galaxy S III mini, Galaxy S III Neo, Galaxy S4, Galaxy S4 Active,
  Galaxy S4 mini, Galaxy S4 Zoom, Galaxy S5, Galaxy S5 Active, Galaxy S5 mini, Galaxy S5 Neo, Galaxy S6,
  Galaxy S6 Active, Galaxy S6 edge, Galaxy S6 edge+, Galaxy S7, Galaxy S7 Active, Galaxy S7 edge, Galaxy S8,
  Galaxy S8 Active, Galaxy S8+, Galaxy S9, Galaxy S9+, Galaxy S10, Galaxy S10 5G, Galaxy S10 Lite,
  Galaxy S10+, Galaxy S10e, Galaxy S20, Galaxy S20 5G, Galaxy S20 FE, Galaxy S20 FE 5G, Galaxy S20 Ultra,
  Galaxy S20 Ultra 5G, Galaxy S20+, Galaxy S20+ 5G, Galaxy S21 5G, Galaxy S21 FE 5G, Galaxy S21 Ultra 5G,
  Galaxy S21+ 5G, Galaxy S22 5G, Galaxy S22 Ultra 5G, Galaxy S22+ 5G, Galaxy S23, Galaxy S23 FE,
  Galaxy S23 Ultra, Galaxy S23+, Galaxy S24, Galaxy S24 FE, Galaxy S24 Ultra, Galaxy S24+, Galaxy S25,
  Galaxy S25 Edge, Galaxy S25 FE, Galaxy S25 Ultra, Galaxy S25+, Galaxy S26, Galaxy S26 Ultra, Galaxy S26+,
  Galaxy Star, Galaxy Star 2, Galaxy Star Advance, Galaxy Star Plus, Galaxy Star Pro, Galaxy Trend,
  Galaxy Trend 2 Lite, Galaxy Trend Lite, Galaxy Trend Plus, Galaxy V, Galaxy V Plus, Galaxy W, Galaxy Win,
  Galaxy Win Pro, Galaxy Wonder, Galaxy Xcover, Galaxy Xcover 2, Galaxy Xcover 3, Galaxy Xcover 4,
  Galaxy Xcover 4s, Galaxy Xcover 5, Galaxy Xcover 6 Pro, Galaxy Xcover 7, Galaxy Xcover 7 Pro,
  Galaxy Xcover Pro, Galaxy Y, Galaxy Y Duos, Galaxy Young, Galaxy Young 2, Galaxy Z Flip, Galaxy Z Flip 5G,
  Galaxy Z Flip3 5G, Galaxy Z Flip4, Galaxy Z Flip5, Galaxy Z Flip6, Galaxy Z Flip7, Galaxy Z Flip7 FE,
  Galaxy Z Fold2 5G, Galaxy Z Fold3 5G, Galaxy Z Fold4, Galaxy Z Fold5, Galaxy Z Fold6, Galaxy Z Fold7,
  Galaxy Z TriFold, Omnia II, Omnia W, Wave, Wave II, Wave 3, Wave Y, Z1, Z2, Z3, Z4
Asus
  ROG Phone, ROG Phone II, ROG Phone 3, ROG Phone 5, ROG Phone 5s, ROG Phone 6, ROG Phone 7, ROG Phone 8,
  ROG Phone 8 Pro, ROG Phone 9, ROG Phone 9 Pro, Zenfone 2, Zenfone 2 Laser, Zenfone 3, Zenfone 3 Laser,
  Zenfone 3 Max, Zenfone 3 Zoom, Zenfone 4, Zenfone 4 Max, Zenfone 4 Max Pro, Zenfone 4 Selfie, Zenfone 5,
  Zenfone 5 Lite, Zenfone 5Z, Zenfone 6, Zenfone 7, Zenfone 8, Zenfone 8 Flip, Zenfone 9, Zenfone 10,
  Zenfone 11 Ultra, Zenfone 12 Ultra, Zenfone C, Zenfone Go, Zenfone Live, Zenfone Max, Zenfone Max M2,
  Zenfone Max Pro M1, Zenfone Max Pro M2, Zenfone Selfie, Zenfone Zoom
BlackBerry
  Aurora, Bold 9000, Bold 9700, Bold 9900, Classic, DTEK50, DTEK60, Evolve, KEY2, KEY2 LE, KEYone, Leap,
  Motion, Passport, Priv, Q10, Q5, Z10, Z3, Z30
Bphone
  A40, A50, A60, A85 5G, B1, B2017, B3, B3 Pro, B40, B60, B86
Google
  Nexus 4, Nexus 5, Nexus 5X, Nexus 6, Nexus 6P, Pixel, Pixel 2, Pixel 2 XL, Pixel 3, Pixel 3 XL, Pixel 3a,
  Pixel 3a XL, Pixel 4, Pixel 4 XL, Pixel 4a, Pixel 4a 5G, Pixel 5, Pixel 5a, Pixel 6, Pixel 6 Pro,
  Pixel 6a, Pixel 7, Pixel 7 Pro, Pixel 7a, Pixel 8, Pixel 8 Pro, Pixel 8a, Pixel 9, Pixel 9 Pro,
  Pixel 9 Pro Fold, Pixel 9 Pro XL, Pixel 9a, Pixel 10, Pixel 10 Pro, Pixel 10 Pro Fold, Pixel 10 Pro XL,
  Pixel 10a, Pixel Fold, Pixel XL
HMD
  Arc, Fusion, Pulse, Pulse Pro, Pulse+, Skyline, Vibe
Honor
  5C, 5X, 6, 6 Plus, 6X, 7, 7A, 7C, 7S, 7X, 8, 8 Lite, 8A, 8C, 8X, 8X Max, 9, 9 Lite, 9A, 9C, 9X, 9X Pro,
  10, 10 Lite, 20, 20 Lite, 20 Pro, 50, 70, 90, 90 Lite, 200, 200 Lite, 200 Pro, 400, 400 Lite, 400 Pro,
  500, 500 Pro, Magic 4 Pro, Magic 5 Pro, Magic 6 Pro, Magic 7 Pro, Magic 8 Pro, Magic V2, Magic V3,
  Magic V5, Magic V6, Play, View 10, View 20, X 5, X 5 Plus, X 5b, X 6, X 6a, X 6b, X 7, X 7a, X 7b, X 7c,
  X 7d, X 8, X 8a, X 8b, X 8c, X 9, X 9a, X 9b 5G, X 9c, X 9d
HTC
  10, 10 evo, 8S, 8X, Butterfly, Butterfly S, Desire, Desire 10 Pro, Desire 310, Desire 500, Desire 516,
  Desire 600, Desire 610, Desire 616, Desire 620, Desire 620G, Desire 626, Desire 628, Desire 630,
  Desire 728, Desire 816, Desire 820, Desire 825, Desire 826, Desire C, Desire Eye, Desire HD, Desire S,
  Desire V, Desire X, One, One A9, One E8, One M7, One M8, One M9, One ME, One mini, One mini 2, One S,
  One V, One X, One X+, U Play, U Ultra, U11, U11+, U12+
Infinix
  GT 10 Pro, GT 20 Pro, GT 30 Pro, Hot 8, Hot 9, Hot 10, Hot 10 Play, Hot 11, Hot 12, Hot 20, Hot 30,
  Hot 30i, Hot 40 Pro, Hot 40i, Hot 50, Hot 50i, Hot 60 Pro, Hot 60 Pro+, Hot 60i, Note 8, Note 10, Note 12,
  Note 30, Note 40, Note 40 Pro, Note 50, Note 50 Pro, Smart 6, Smart 7, Smart 8, Smart 9, Zero 5G, Zero 30,
  Zero 40
Itel
  A23, A25, A26, A27, A48, A49, A60s, A70, A80, L6006, P37, P55, S23, S24, Vision 1, Vision 2, Vision 3
Lenovo
  A1000, A2010, A5000, A6000, A6010, A7000, K10 Note, K3 Note, K5, K5 Note, K6 Power, K8 Note, K9,
  Legion Phone Duel, P1, P2, P70, P780, S60, S90, S850, Vibe K5, Vibe P1, Vibe S1, Vibe Shot, Vibe X2, Z5,
  Z6 Pro
LG
  G Flex, G Flex 2, G Pro, G Pro 2, G2, G2 mini, G3, G3 Stylus, G4, G4 Stylus, G5, G6, G7 ThinQ, G8 ThinQ,
  G8X ThinQ, K10, K20, K30, K41s, K42, K50, K61, L Bello, L Fino, L70, L80, L90, Optimus G, Optimus L5,
  Optimus L7, Q6, Q7, Q8, Q92, Spirit, Stylo 5, V10, V20, V30, V30+, V35 ThinQ, V40 ThinQ, V50 ThinQ,
  V60 ThinQ, Velvet, Wing
Masstel
  Hapi 10, Hapi 30, Juno Q6, N535, X3, X6, X9
Meizu
  15, 16, 16th, 16Xs, 17, 18, 20, 21, M2, M3 Note, M5, M5 Note, M6, M6 Note, M6T, MX4, MX5, MX6, Pro 5,
  Pro 6, Pro 7
Mobiistar
  B310, E Selfie, E1 Selfie, Lai Z1, Lai Zoro 2, Lai Zumbo S, Prime X, Prime X Max, Prime X1, X, X1 Dual,
  Zumbo J2, Zumbo S2 Dual
Motorola
  Edge 20, Edge 30, Edge 40, Edge 50 Fusion, Edge 50 Pro, Edge 60, Moto E, Moto E13, Moto E32, Moto G,
  Moto G14, Moto G30, Moto G50, Moto G54, Moto G84, Moto G85, Moto X, Moto X Play, Moto Z, Moto Z2 Play,
  Moto Z3 Play, Razr 40, Razr 40 Ultra, Razr 50, Razr 50 Ultra, Razr 60
Nokia
  1, 1 Plus, 1.4, 105, 106, 110, 125, 130, 150, 2, 2.1, 2.2, 2.3, 2.4, 210, 215, 216, 220 4G, 222, 225 4G,
  230, 2660 Flip, 3, 3.1, 3.1 Plus, 3.2, 3.4, 3310, 4.2, 5, 5.1, 5.1 Plus, 5.3, 5.4, 5710 XpressAudio, 6,
  6.1, 6.1 Plus, 6.2, 6300 4G, 7 Plus, 7.1, 7.2, 8, 8 Sirocco, 8.1, 8.3 5G, 8000 4G, 8110 4G, 8210 4G,
  9 PureView, C1, C10, C12, C2, C20, C21 Plus, C22, C3, C30, C31, C32, G10, G11 Plus, G20, G21, G22,
  G42 5G, G50, Lumia 430, Lumia 435, Lumia 520, Lumia 525, Lumia 530, Lumia 532, Lumia 535, Lumia 540,
  Lumia 610, Lumia 620, Lumia 625, Lumia 630, Lumia 635, Lumia 640, Lumia 640 XL, Lumia 650, Lumia 710,
  Lumia 720, Lumia 730, Lumia 735, Lumia 800, Lumia 820, Lumia 830, Lumia 900, Lumia 920, Lumia 925,
  Lumia 930, Lumia 950, Lumia 950 XL, Lumia 1020, Lumia 1320, Lumia 1520, X, X+, X10, X100, X2, X20,
  X30 5G, XL, XR20
Nothing
  CMF Phone 1, CMF Phone 2 Pro, Phone (1), Phone (2), Phone (2a), Phone (2a) Plus, Phone (3), Phone (3a),
  Phone (3a) Lite, Phone (3a) Pro
OnePlus
  One, 2, 3, 3T, 5, 5T, 6, 6T, 7, 7 Pro, 7T, 7T Pro, 8, 8 Pro, 8T, 9, 9 Pro, 9R, 10 Pro, 10T, 11, 12, 12R,
  13, 13R, 15, 15R, Nord, Nord 2, Nord 3, Nord 4, Nord 5, Nord CE, Nord CE 2, Nord CE 3 Lite, Nord CE 4,
  Nord CE 5, Nord N10, Nord N100, Nord N20 SE, Open, X
Oppo
  A1k, A3, A3 2024, A3s, A3x, A5, A5 2020, A5 Pro, A5s, A5x, A6 Pro, A7, A9, A9 2020, A11k, A12, A15, A15s,
  A16, A16k, A16s, A17, A17k, A18, A31, A33, A37, A38, A39, A51, A52, A53, A54, A55, A57, A57 2022, A58,
  A59, A60, A71, A71 2018, A72, A73, A74, A74 5G, A76, A77, A77s, A78, A78 5G, A79 5G, A83, A91, A92, A93,
  A94, A95, A96, A98 5G, F1, F1 Plus, F1s, F3, F3 Lite, F3 Plus, F5, F5 Youth, F7, F7 Youth, F9, F9 Pro,
  F11, F11 Pro, Find 5, Find 5 mini, Find 7, Find 7a, Find X, Find X2, Find X2 Pro, Find X3 Pro, Find X5,
  Find X5 Pro, Find X8, Find X8 Pro, Find X9, Find X9 Pro, Find X9 Ultra, Find N2 Flip, Find N3,
  Find N3 Flip, Find N5, Find N6, Joy, Joy 3, Joy Plus, Mirror 3, Mirror 5, N1, N1 mini, N3, Neo, Neo 3,
  Neo 5, Neo 7, Neo 9s, R1, R5, R7, R7 Lite, R7 Plus, R7s, R9s, R11, R17 Pro, R15 Pro, Reno, Reno2, Reno2 F,
  Reno3, Reno3 Pro, Reno4, Reno4 Pro, Reno5, Reno5 5G, Reno5 Marvel, Reno6 5G, Reno6 Pro 5G, Reno6 Z 5G,
  Reno7, Reno7 5G, Reno7 Pro 5G, Reno7 Z 5G, Reno8, Reno8 5G, Reno8 Pro 5G, Reno8 T, Reno8 T 5G, Reno8 Z 5G,
  Reno10 5G, Reno10 Pro 5G, Reno10 Pro+ 5G, Reno10x Zoom, Reno11 5G, Reno11 F 5G, Reno11 Pro 5G, Reno12 5G,
  Reno12 F, Reno12 F 5G, Reno12 Pro 5G, Reno13 5G, Reno13 F, Reno13 F 5G, Reno13 Pro 5G, Reno14 5G,
  Reno14 F 5G, Reno14 Pro 5G, Reno15 5G, Reno15 Pro 5G, Reno16 5G
Realme
  2, 2 Pro, 3, 3 Pro, 5, 5 Pro, 5i, 5s, 6, 6 Pro, 6i, 7, 7 Pro, 7i, 8, 8 5G, 8 Pro, 9, 9 Pro, 9 Pro+, 9i,
  10, 11, 11 Pro, 11 Pro+, 12, 12 Pro+, 12+ 5G, 13+ 5G, 14 5G, 14 Pro, 14 Pro+, 15 5G, 15 Pro 5G, 15T, C1,
  C2, C3, C3i, C11, C12, C15, C17, C20, C20A, C21, C21Y, C25, C25s, C25Y, C30, C30s, C33, C35, C51, C53,
  C55, C60, C61, C63, C65, C67, C71, C75, C85, C85 Pro, GT, GT Master, GT Neo 2, GT Neo 3, GT2 Pro, GT6,
  GT7, GT8, GT8 Pro, Note 50, Note 60, Q, X, X2 Pro, XT
Sony
  Xperia 1, Xperia 1 II, Xperia 1 III, Xperia 1 IV, Xperia 1 V, Xperia 1 VI, Xperia 1 VII, Xperia 10,
  Xperia 10 II, Xperia 10 III, Xperia 10 IV, Xperia 10 Plus, Xperia 10 V, Xperia 10 VI, Xperia 10 VII,
  Xperia 5, Xperia 5 II, Xperia 5 III, Xperia 5 IV, Xperia 5 V, Xperia C, Xperia C3, Xperia C4,
  Xperia C5 Ultra, Xperia E, Xperia E1, Xperia E3, Xperia E4, Xperia E5, Xperia J, Xperia L, Xperia L1,
  Xperia L2, Xperia L3, Xperia L4, Xperia M, Xperia M2, Xperia M4 Aqua, Xperia M5, Xperia P, Xperia S,
  Xperia SP, Xperia T2 Ultra, Xperia T3, Xperia U, Xperia V, Xperia X, Xperia X Compact,
  Xperia X Performance, Xperia XA, Xperia XA Ultra, Xperia XA1, Xperia XA1 Plus, Xperia XA1 Ultra,
  Xperia XA2, Xperia XA2 Plus, Xperia XA2 Ultra, Xperia XZ, Xperia XZ Premium, Xperia XZ1,
  Xperia XZ1 Compact, Xperia XZ2, Xperia XZ2 Compact, Xperia XZ2 Premium, Xperia XZ3, Xperia XZs, Xperia Z,
  Xperia Z Ultra, Xperia Z1, Xperia Z1 Compact, Xperia Z2, Xperia Z3, Xperia Z3 Compact, Xperia Z3+,
  Xperia Z5, Xperia Z5 Compact, Xperia Z5 Premium
Tecno
  Camon 17, Camon 18, Camon 19, Camon 20, Camon 30, Camon 40, Phantom V Flip, Phantom X2, Pop 7, Pop 8,
  Pova 4, Pova 5, Pova 6, Spark 8C, Spark 9, Spark 10, Spark 20, Spark 30, Spark 40, Spark Go 2023,
  Spark Go 2024
Vertu
  Aster, Aster P, Ascent, Constellation, Signature S, Signature Touch, Ti
Viettel
  V8403, V8404, V8411, V8501, V8506, V8508, V8602
Vivo
  S1, S1 Pro, T1 5G, T1x, V1, V1 Max, V3, V3 Max, V5, V5 Lite, V5 Plus, V5s, V7, V7+, V9, V9 Youth, V11,
  V11i, V15, V15 Pro, V17 Pro, V19, V19 Neo, V20, V20 SE, V21, V21 5G, V23 5G, V23e, V25 5G, V25 Pro 5G,
  V25e, V27 5G, V27e, V29 5G, V29e 5G, V30 5G, V30 Lite, V30e 5G, V40 5G, V40 Lite, V50 5G, V50 Lite,
  V60 5G, V60 Lite, X5, X5 Max, X5 Pro, X6, X7, X9, X20, X21, X50, X50 Pro, X60 Pro, X70 Pro, X80, X80 Pro,
  X100, X100 Pro, X200, X200 Pro, X300, X300 Pro, Y01, Y02, Y02A, Y02s, Y02T, Y03, Y04, Y11, Y12, Y12s, Y15,
  Y15a, Y15s, Y16, Y17, Y17s, Y18, Y18s, Y19, Y19s, Y19s Pro, Y1s, Y20, Y20s, Y21, Y21s, Y21T, Y22, Y22s,
  Y27, Y28, Y29, Y30, Y31, Y31 Pro 5G, Y33s, Y33T, Y35, Y36, Y50, Y51, Y53, Y53i, Y53s, Y55, Y55s, Y65, Y66,
  Y67, Y69, Y71, Y72 5G, Y76 5G, Y81, Y81i, Y83, Y85, Y91, Y91c, Y93, Y95, Y100, Y200, NEX, NEX S
Vsmart
  Active 1, Active 1+, Active 3, Aris, Aris Pro, Bee, Bee 3, Bee Lite, Joy 1, Joy 1+, Joy 2+, Joy 3, Joy 4,
  Live, Live 4, Star, Star 3, Star 4, Star 5
Wiko
  Harry, Jerry, Jerry 2, Jerry 3, Lenny 3, Lenny 4, Pulp, Rainbow, Ridge, Robby, Sunny, Sunny 3, Sunny 4,
  Tommy, Tommy 3, U Feel, View, View 2, View Max, Y60, Y80
Xiaomi
  Black Shark, Black Shark 2, Black Shark 3, Black Shark 4, Mi 1, Mi 2, Mi 2S, Mi 3, Mi 4, Mi 4c, Mi 4i,
  Mi 4s, Mi 5, Mi 5c, Mi 5s, Mi 5s Plus, Mi 6, Mi 6X, Mi 8, Mi 8 Lite, Mi 8 Pro, Mi 8 SE, Mi 9, Mi 9 Lite,
  Mi 9 SE, Mi 9T, Mi 9T Pro, Mi 10, Mi 10 Lite, Mi 10 Pro, Mi 10T, Mi 10T Lite, Mi 10T Pro, Mi 11,
  Mi 11 Lite, Mi 11 Lite 5G, Mi 11 Pro, Mi 11 Ultra, Mi 11i, Mi A1, Mi A2, Mi A2 Lite, Mi A3, Mi Max,
  Mi Max 2, Mi Max 3, Mi Mix, Mi Mix 2, Mi Mix 2S, Mi Mix 3, Mi Mix Fold, Mi Note, Mi Note 2, Mi Note 3,
  Mi Note 10, Mi Note 10 Lite, Mi Note 10 Pro, Mi Play, Poco C3, Poco C31, Poco C40, Poco C55, Poco C61,
  Poco C65, Poco C75, Poco C85, Poco F1, Poco F2 Pro, Poco F3, Poco F4, Poco F4 GT, Poco F5, Poco F5 Pro,
  Poco F6, Poco F6 Pro, Poco F7, Poco F7 Pro, Poco F7 Ultra, Poco F8 Pro, Poco F8 Ultra, Poco M2, Poco M3,
  Poco M3 Pro 5G, Poco M4 5G, Poco M4 Pro, Poco M5, Poco M5s, Poco M6, Poco M6 Pro, Poco M7, Poco X2,
  Poco X3 GT, Poco X3 NFC, Poco X3 Pro, Poco X4 GT, Poco X4 Pro 5G, Poco X5 5G, Poco X5 Pro 5G, Poco X6 5G,
  Poco X6 Pro 5G, Poco X7, Poco X7 Pro, Redmi 1S, Redmi 2, Redmi 3, Redmi 3S, Redmi 4, Redmi 4A, Redmi 4X,
  Redmi 5, Redmi 5 Plus, Redmi 5A, Redmi 6, Redmi 6 Pro, Redmi 6A, Redmi 7, Redmi 7A, Redmi 8, Redmi 8A,
  Redmi 9, Redmi 9A, Redmi 9C, Redmi 9T, Redmi 10, Redmi 10 2022, Redmi 10 5G, Redmi 10A, Redmi 10C,
  Redmi 12, Redmi 12 5G, Redmi 12C, Redmi 13, Redmi 13 5G, Redmi 13C, Redmi 13x, Redmi 14C, Redmi 15,
  Redmi 15C, Redmi A1, Redmi A2, Redmi A2+, Redmi A3, Redmi A3x, Redmi A5, Redmi A7 Pro, Redmi Go,
  Redmi K20, Redmi K20 Pro, Redmi K30, Redmi K30 Pro, Redmi K40, Redmi K50, Redmi K60, Redmi K70, Redmi S2,
  Redmi Note, Redmi Note 2, Redmi Note 3, Redmi Note 4, Redmi Note 4X, Redmi Note 5, Redmi Note 5 Pro,
  Redmi Note 5A, Redmi Note 5A Prime, Redmi Note 6, Redmi Note 6 Pro, Redmi Note 7, Redmi Note 7 Pro,
  Redmi Note 8, Redmi Note 8 Pro, Redmi Note 9, Redmi Note 9 Pro, Redmi Note 9S, Redmi Note 9T,
  Redmi Note 10, Redmi Note 10 5G, Redmi Note 10 Pro, Redmi Note 10S, Redmi Note 11, Redmi Note 11 Pro,
  Redmi Note 11 Pro 5G, Redmi Note 11 Pro+ 5G, Redmi Note 11S, Redmi Note 12, Redmi Note 12 5G,
  Redmi Note 12 Pro, Redmi Note 12 Pro 5G, Redmi Note 12 Pro+ 5G, Redmi Note 12S, Redmi Note 13,
  Redmi Note 13 5G, Redmi Note 13 Pro, Redmi Note 13 Pro 5G, Redmi Note 13 Pro+ 5G, Redmi Note 14,
  Redmi Note 14 5G, Redmi Note 14 Pro, Redmi Note 14 Pro 5G, Redmi Note 14 Pro+ 5G, Redmi Note 15,
  Redmi Note 15 Pro, Redmi Note 15 Pro 5G, Redmi Note 15 Pro+ 5G, 11T, 11T Pro, 12, 12 Lite, 12 Pro, 12T,
  12T Pro, 12X, 13, 13 Lite, 13 Pro, 13 Ultra, 13T, 13T Pro, 14, 14 Ultra, 14T, 14T Pro, 15, 15 Ultra, 15T,
  15T Pro, 17, 17 Pro, 17 Pro Max, 17 Ultra
ZTE
  Axon 7, Axon 10 Pro, Axon 30, Axon 40 Ultra, Blade A3, Blade A31, Blade A5, Blade A51, Blade A53,
  Blade A71, Blade A72, Blade V10, Blade V30, Blade V40, Blade V50, Nubia Neo 2, Nubia Neo 3,
  Nubia Z60 Ultra, Red Magic 8 Pro, Red Magic 9 Pro
Khác
  Khác
`
