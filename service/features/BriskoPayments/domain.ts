import type { Domain } from "../../core/types";

export const fields: Domain["fields"] = { Feature: { bPayAvailable: () => true } };

export const query: Domain["query"] = {
	briskoPaymentsManagedAccount: () => ({ onByDefault: false, signupProgress: "COMPLETED" }),
	accountFeatureFlag: ({ name }) => ({ demoBPayEnabled: false, name }),
};

export const mutation: Domain["mutation"] = { sessionRiskEvent: () => ({}) };
