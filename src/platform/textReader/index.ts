/** The blocks of text in a picture, as they are read. Nothing where nobody can read here. */
export const readText = async (_path: string): Promise<string[] | undefined> => undefined
