import type { Context, Row } from "../../core/types";

/** So long the card processor's page is closed before the service knows that its terms were accepted. */
const NEWS_MS = 2000;

/** The business's account at the card processor, empty until somebody sets it up. */
export const accountOf = ({ db }: Pick<Context, "db">): Row =>
	db.all("PaymentsAccount")[0] ?? db.create("PaymentsAccount", {}, "own");

export const hasAcceptedTerms = ({ termsAcceptedAt }: Row): boolean =>
	termsAcceptedAt !== undefined && Date.now() >= termsAcceptedAt + NEWS_MS;
