/** The gateway's data tables by name. A table without rows leaves the app to its built-in copy. */
export const masterTables: Record<string, object[]> = {}
