import { renderHook } from "@testing-library/react-native";
import { useAccountPhoneFormat } from "./useAccountPhoneFormat";

let mockCountry: string | undefined;
jest.mock("@/providers/Account", () => ({
	useAccountContext: () => ({ account: { country: mockCountry } }),
}));

test.each([
	["United States", "(208) 555-0147", "+12085550147"],
	["United Kingdom", "020 7946 0958", "+442079460958"],
	["Mexico", "55 1234 5678", "+525512345678"],
	["Australia", "0412 345 678", "+61412345678"],
	[undefined, "(208) 555-0147", "+12085550147"],
])("an account in %s texts %s as %s", (country, typed, sent) => {
	mockCountry = country;
	const { isValidNumber, e164 } = renderHook(useAccountPhoneFormat).result.current;
	expect([isValidNumber(typed), e164(typed)]).toEqual([true, sent]);
});
