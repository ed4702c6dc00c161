import { subDays } from "date-fns";
import { isWithin30Days } from "./useIsAccountCreatedWithin30Days";

it("counts an account as new for exactly 30 days", () => {
	const now = new Date(2026, 3, 7, 12);
	const created = subDays(now, 30);
	expect(isWithin30Days(created.toISOString(), now)).toBe(false);
	expect(isWithin30Days(new Date(+created + 1).toISOString(), now)).toBe(true);
	expect(isWithin30Days("", now)).toBe(false);
});
