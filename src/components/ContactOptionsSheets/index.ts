export { dial } from "./dial";
export { EmailOptionsSheet } from "./EmailOptionsSheet";
export { getLocalizedContactLabel } from "./getLocalizedContactLabel";
export { PhoneOptionsSheet } from "./PhoneOptionsSheet";
export type { EmailAddress, PhoneNumber } from "./types";
