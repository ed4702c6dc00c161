export { dial } from "./dial";
export { EmailOptionsSheet } from "./EmailOptionsSheet";
export { getLocalizedContactLabel } from "./getLocalizedContactLabel";
export { PhoneOptionsSheet } from "./PhoneOptionsSheet";
export { primaryFirst } from "./primaryFirst";
export type { EmailAddress, PhoneNumber } from "./types";
