/**
 * The names of the fields that code speaks of: a misspelt one doesn't compile. A feature adds its own in
 * `fieldNames.ts`, as one member.
 */
export interface FieldNames {}

export type FieldName = FieldNames[keyof FieldNames]

/** With the number of its place, too ("insuredFullName_2"). */
export type NamedId = FieldName | `${FieldName}_${number}`

/** What a field is asked for by: a name, or a text that is known only while the app runs. */
export type FieldId<Id extends string> = string extends Id ? Id : Id extends NamedId ? Id : FieldName

/** Values by the names of their fields. */
export type NamedAnswers = Readonly<Partial<Record<NamedId, unknown>>>
