import { idOf, type Records } from "../../core/records";

const EMAIL =
	"Hi {{CLIENT_NAME}},\n\nThis is a reminder of our visit on {{APPOINTMENT_DATE}}.\n\n{{WORK_DETAILS}}\n\nSee you soon,\n{{COMPANY_NAME}}";
const SMS =
	"Hi {{CLIENT_NAME}}, {{COMPANY_NAME}} will see you on {{APPOINTMENT_DATE}}, {{ARRIVAL_WINDOW}}.";

const variables = {
	nodes: [
		{
			label: "Client",
			variables: { nodes: [{ name: "CLIENT_NAME", label: "Client name", sample: "Sam Doe" }] },
		},
		{
			label: "Visit",
			variables: {
				nodes: [
					{ name: "APPOINTMENT_DATE", label: "Date", sample: "Mon Jan 05 2026" },
					{ name: "ARRIVAL_WINDOW", label: "Arrival window", sample: "9:00 AM – 10:00 AM" },
					{ name: "VISIT_LOCATION", label: "Address", sample: "12 Sample Street" },
					{ name: "WORK_DETAILS", label: "Details", sample: "" },
				],
			},
		},
		{
			label: "Company",
			variables: {
				nodes: [{ name: "COMPANY_NAME", label: "Company", sample: "Greenfield Lawn & Garden" }],
			},
		},
	],
};

const template = (kind: "Email" | "SMS", text: string) => ({
	__typename: `MessageTemplate${kind}`,
	id: idOf(`MessageTemplate${kind}`, "visit reminder"),
	name: "Visit reminder",
	deliveryMethod: kind.toUpperCase(),
	subject: { current: "Reminder of your visit", default: "Reminder of your visit" },
	message: { current: text, default: text },
	variables,
	footerText: "Reply STOP to end these messages",
});

const schedule = (
	name: string,
	deliveryMethod: string,
	value: number,
	unit: string,
	at?: string,
) => ({
	id: idOf("NotificationSchedule", name),
	enabled: true,
	deliveryMethod,
	before: true,
	offset: { value, unit },
	at,
});

export const VISIT_REMINDER_ID = idOf("ClientNotification", "VISIT_REMINDER");

/** The reminder before a visit. It is off until a user switches it on. */
export function visitReminder(db: Records) {
	return {
		enabled: false,
		...db.get(VISIT_REMINDER_ID),
		id: "VISIT_REMINDER",
		featureEnabled: { enabled: true, toggleable: true },
		templates: { nodes: [template("Email", EMAIL), template("SMS", SMS)] },
		schedules: {
			nodes: [
				schedule("the day before", "EMAIL", 1, "DAY", "18:30"),
				schedule("the same day", "SMS", 2, "HOUR"),
			],
		},
	};
}
