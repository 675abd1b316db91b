export type IdentityDocument = 'nationalId' | 'registration'
export type DocumentSide = 'front' | 'back'

/** What the service made of a picture. */
export interface Capture {
  action: 'pass' | 'fail' | 'manualReview'
  imagePath: string
  /** What was read from a document, as the service answered it. */
  reading?: unknown
}

export interface IdentityCheckOptions {
  applicationId: string
  applicationKey: string
  /** Where documents are read and faces compared. */
  addresses: Record<IdentityDocument | 'faces', string>
  /** Covers the app while the service is asked. */
  cover<Result>(task: () => Promise<Result>): Promise<Result>
}

/**
 * The service that reads identity cards and compares faces. Without its own kit in the build, the phone's camera
 * takes the pictures; nobody then checks that a selfie is of somebody alive.
 *
 * A picture that isn't taken is none. Without an answer from the service, a call rejects.
 */
export interface IdentityCheck {
  configure(options: IdentityCheckOptions): void
  /** What follows is filed under this id. */
  beginSession(id: string): void
  photographDocument(document: IdentityDocument, side: DocumentSide): Promise<Capture | undefined>
  takeSelfie(): Promise<Capture | undefined>
  /** Answers what the service says of two pictures of faces. */
  compareFaces(selfie: string, card: string): Promise<unknown>
}
