// The faces are built into the app: see the fonts in `app.config.ts`.
export {}
