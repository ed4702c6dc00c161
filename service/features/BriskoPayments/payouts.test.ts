import { businessNamed } from "../../core/business";
import { idOf } from "../../core/records";
import type { Context, Row } from "../../core/types";
import * as moneyManagement from "../MoneyManagement/domain";
import { addToNextPayout } from "./account";
import { fields, query } from "./domain";

it("a payout takes no more payments once its day has come", () => {
	const business = businessNamed("payouts");
	business.reset({ empty: true });
	const { db } = business;
	const contextAt = (now: string) => ({ db, now: new Date(now) }) as Context;
	addToNextPayout(100, contextAt("2026-12-28T17:00:00.000Z"));
	addToNextPayout(50.5, contextAt("2026-12-29T17:00:00.000Z"));
	// Still before the hour of the first payment, but on the day of the payout.
	addToNextPayout(20, contextAt("2026-12-30T16:00:00.000Z"));
	const newYear = contextAt("2027-01-01T17:00:00.000Z");
	const payouts = query?.payoutRecords?.({}, newYear) as { nodes: Row[] };
	const payoutRows = payouts.nodes.map((payout) => [
		payout.arrivalDate.slice(0, 10),
		payout.grossAmount,
		fields?.PayoutRecord?.status?.(payout, {}, newYear),
	]);
	expect(payoutRows).toEqual([
		["2027-01-01", 2000, "IN_TRANSIT"],
		["2026-12-30", 15_050, "PAID"],
	]);
});

it("a card payment arrives in the money account with its payout, unless payouts go to a bank", () => {
	const business = businessNamed("payouts");
	const [monday, friday, weeksLater] = ["2026-12-28", "2027-01-01", "2027-01-22"].map(
		(day) => `${day}T17:00:00.000Z`,
	) as [string, string, string];
	business.reset({ now: monday });
	const { db } = business;
	const me = db.getOrThrow("User", idOf("User", "maya"));
	const account = db.getOrThrow(
		"MoneyManagementAccount",
		idOf("MoneyManagementAccount", "greenfield"),
	);
	const contextAt = (now: string) => ({ db, me, now: new Date(now) }) as Context;
	const statementAt = (now: string) => {
		const context = contextAt(now);
		const transactions = moneyManagement.query?.moneyManagementTransactions?.({}, context) as Row[];
		return {
			payouts: transactions
				.filter(({ detailedTransaction }) => detailedTransaction.sourceType === "PAYOUT")
				.map(({ amount }) => amount),
			balance: moneyManagement.fields?.MoneyManagementAccount?.availableBalance?.(
				account,
				{},
				context,
			),
		};
	};
	const { payouts, balance } = statementAt(monday);
	addToNextPayout(100, contextAt(monday));
	expect(statementAt(monday)).toEqual({ payouts, balance });
	// Two of the sample's payouts were still on their way. The payment has joined one of them.
	const statementWithNewPayouts = {
		payouts: [286.5, 265.69, ...payouts],
		balance: expect.closeTo(Number(balance) + 552.19),
	};
	expect(statementAt(friday)).toEqual(statementWithNewPayouts);

	db.update(account, { isPayoutAccount: false });
	addToNextPayout(50, contextAt(friday));
	expect(statementAt(weeksLater)).toEqual(statementWithNewPayouts);
});
