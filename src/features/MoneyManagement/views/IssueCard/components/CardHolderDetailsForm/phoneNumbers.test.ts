/*
 * Checks storing, formatting and validation of phone numbers against the same typed texts.
 */
import {
	checkBasicValidPhoneNumber,
	formatPhoneNumber,
	removeNonNumericCharacters,
} from "./phoneNumbers";

// The three can disagree: an extension is dropped from the formatted number, but its digits count
// as stored, so 12 digits are invalid.
test.each([
	["+1 (555) 123-4567", "15551234567", "(555) 123-4567", true],
	["555.123.4567", "5551234567", "(555) 123-4567", true],
	["5551234567 ext. 12", "555123456712", "(555) 123-4567", false],
	["555123456", "555123456", "555123456", false],
	["", "", "", false],
])("%p is stored as %p and shown as %p", (typed, storedNumber, formattedNumber, isValid) => {
	expect(removeNonNumericCharacters(typed)).toBe(storedNumber);
	expect(formatPhoneNumber(typed)).toBe(formattedNumber);
	expect(checkBasicValidPhoneNumber(typed)).toBe(isValid);
});
