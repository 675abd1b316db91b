// Until every checkout has the package.
declare module 'pdfkit'
