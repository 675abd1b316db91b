// The faces are built into the app: see the fonts in `app.config.ts`. An iPhone's documents know them, too.
export const facesForDocuments = async () => ''
