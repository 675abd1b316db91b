/** The network of the machine, before the app's packages put their own in its place. */
export const machineFetch = globalThis.fetch
