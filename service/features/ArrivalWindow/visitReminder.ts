import { idOf, type Records } from "../../core/records";

const EMAIL_TEXT =
	"Hi {{CLIENT_NAME}},\n\nThis is a reminder of our visit on {{APPOINTMENT_DATE}}.\n\n{{WORK_DETAILS}}\n\nSee you soon,\n{{COMPANY_NAME}}";
const SMS_TEXT =
	"Hi {{CLIENT_NAME}}, {{COMPANY_NAME}} will see you on {{APPOINTMENT_DATE}}, {{ARRIVAL_WINDOW}}.";

/** What the business can insert into the texts. */
const templateVariables = {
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

const createTemplate = (kind: "Email" | "SMS", text: string) => ({
	__typename: `MessageTemplate${kind}`,
	id: idOf(`MessageTemplate${kind}`, "visit reminder"),
	name: "Visit reminder",
	deliveryMethod: kind.toUpperCase(),
	subject: { current: "Reminder of your visit", default: "Reminder of your visit" },
	message: { current: text, default: text },
	variables: templateVariables,
	footerText: "Reply STOP to end these messages",
});

export const VISIT_REMINDER_ID = idOf("ClientNotification", "VISIT_REMINDER");

/** The reminder before a visit. It is off until a user switches it on. */
export function visitReminder(db: Records) {
	return {
		enabled: false,
		...db.get(VISIT_REMINDER_ID),
		id: "VISIT_REMINDER",
		featureEnabled: { enabled: true, toggleable: true },
		templates: { nodes: [createTemplate("Email", EMAIL_TEXT), createTemplate("SMS", SMS_TEXT)] },
		schedules: {
			nodes: [
				{
					id: idOf("NotificationSchedule", "the day before"),
					enabled: true,
					deliveryMethod: "EMAIL",
					before: true,
					offset: { value: 1, unit: "DAY" },
					at: "18:30",
				},
				{
					id: idOf("NotificationSchedule", "the same day"),
					enabled: true,
					deliveryMethod: "SMS",
					before: true,
					offset: { value: 2, unit: "HOUR" },
				},
			],
		},
	};
}
