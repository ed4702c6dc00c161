import type { Context, Row } from "./types";

/** By the kind of a record, the right to read it. Whatever isn't listed is told to everybody of the business. */
const subjects: Record<string, string> = {
	Client: "clients",
	Property: "clients",
	Request: "workRequests",
	Quote: "quotes",
	Job: "jobs",
	Invoice: "invoices",
	Visit: "scheduledItems",
	Task: "scheduledItems",
	Assessment: "scheduledItems",
};

const isRow = (value: unknown): value is Row =>
	typeof value === "object" && value !== null && "__typename" in value;

/** Whether the caller may read it. The names inside a record that he sees stay as they are. */
export function mayRead(value: unknown, { me }: Context): boolean {
	const subject = isRow(value) && subjects[value.__typename];
	if (!subject || !me?.permissions) return true;
	return me.permissions.some(({ name, read }: Row) => name === subject && read);
}
