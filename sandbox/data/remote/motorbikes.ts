/** Models with their engine sizes, as registration certificates name them. */
const models: Record<string, string> = {
  HONDA: `AIR BLADE 125 160, BLADE 110, CB150R 150, CBR150R 150, FUTURE 125, LEAD 125, REBEL 300 500, SH 125 150 160 350,
    SH MODE 125, SUPER CUB 125, VARIO 125 150 160, VISION 110, WAVE ALPHA 100 110, WAVE RSX 110, WINNER X 150`,
  YAMAHA: `EXCITER 135 150 155, FREEGO 125, GRANDE 125, JANUS 125, JUPITER 110 115, LATTE 125, MT-15 155, NVX 125 155,
    PG-1 115, R15 155, SIRIUS 110 115, TFX 150`,
  SUZUKI: `ADDRESS 110, AXELO 125, BURGMAN 125, GSX-R150 150, GSX-S150 150, IMPULSE 125, RAIDER 150, SATRIA 150,
    VIVA 110 115`,
  SYM: 'ANGELA 50, ATTILA 125, ELEGANT 50 110, ELIZABETH 110, GALAXY 50 110 115, PRITI 50 125, SHARK 125 150 170, STAR SR 125 170',
  PIAGGIO:
    'LIBERTY 50 125 150, MEDLEY 125 150, VESPA GTS 125 150 300, VESPA PRIMAVERA 125 150, VESPA SPRINT 125 150, ZIP 100',
  KYMCO: 'CANDY 50 110, JOCKEY 125, K-PIPE 50 125, LIKE 50 125 150, PEOPLE 50 125, VISAR 50',
  KAWASAKI: 'NINJA 300 400 650, VERSYS 300 650, VULCAN 650, W175 175, Z 300 400 650 900 1000',
}

/**
 * The pattern at the split also swallows the line breaks and indentation inside the template
 * strings, so the texts above may be wrapped after any comma.
 */
const motorbikeJson = Object.entries(models).map(([brand, lines]) => ({
  brand,
  brand_code: brand,
  models: lines.split(/,\s*/).map((line) => {
    // Only numbers at the end that follow a space count as sizes: 'WAVE ALPHA 100 110' gives 'WAVE
    // ALPHA' and ' 100 110', while 'MT-15 155' keeps the 15 in its name. A line without sizes is
    // itself the model. The first example's codes become 'HONDA-WAVE-ALPHA-100' and
    // 'HONDA-WAVE-ALPHA-110'.
    const [, model = line, sizes = ''] = /^(.+?)((?: \d+)+)$/.exec(line) ?? []
    return {
      model,
      model_code: model,
      ccs: sizes
        .trim()
        .split(' ')
        .map((cc) => ({ cc, cc_code: `${brand}-${model}-${cc}`.replaceAll(' ', '-') })),
    }
  }),
}))

export default { motorbikeJson }
