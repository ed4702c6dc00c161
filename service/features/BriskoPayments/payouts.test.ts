import { business } from "../../core/business";
import type { Context, Row } from "../../core/types";
import { payOut } from "./account";
import { fields, query } from "./domain";

it("a payout takes no more payments once its day has come", () => {
	const shop = business("payouts");
	shop.reset({ empty: true });
	const { db } = shop;
	const contextAt = (now: string) => ({ db, now: new Date(now) }) as Context;
	payOut(100, contextAt("2026-12-28T17:00:00.000Z"));
	payOut(50.5, contextAt("2026-12-29T17:00:00.000Z"));
	// Still before the hour of the first payment, but on the day of the payout.
	payOut(20, contextAt("2026-12-30T16:00:00.000Z"));
	const newYear = contextAt("2027-01-01T17:00:00.000Z");
	const payouts = query?.payoutRecords?.({}, newYear) as { nodes: Row[] };
	const shown = payouts.nodes.map((payout) => [
		payout.arrivalDate.slice(0, 10),
		payout.grossAmount,
		fields?.PayoutRecord?.status?.(payout, {}, newYear),
	]);
	expect(shown).toEqual([
		["2027-01-01", 2000, "IN_TRANSIT"],
		["2026-12-30", 15_050, "PAID"],
	]);
});
