import type { VisitReminderTemplatesQuery } from "./documents.generated";

type Notification = NonNullable<VisitReminderTemplatesQuery["clientNotification"]>;
type Schedule = Notification["schedules"]["nodes"][number];

/** The time and the way of one reminder. */
export type ReminderSchedule = Omit<Schedule, "__typename">;

/** The reminders of a business that has never changed them. */
export const getDefaultReminderSchedule = (isSecondByText: boolean): ReminderSchedule[] => [
	{
		id: "1",
		enabled: true,
		before: true,
		deliveryMethod: "EMAIL",
		offset: { value: 1, unit: "DAY" },
		at: null,
	},
	{
		id: "2",
		enabled: true,
		before: true,
		deliveryMethod: isSecondByText ? "SMS" : "EMAIL",
		offset: { value: 1, unit: "HOUR" },
		at: null,
	},
];

/** Converts "18:30" to today's date at that time on the phone's clock. */
function atTime(text: string): Date {
	const [hours = 0, minutes = 0] = text.split(":").map(Number);
	return new Date(new Date().setHours(hours, minutes, 0, 0));
}

/** The parts of "1 day before the appointment at 6:30 PM by text message". */
export function stringifySchedule(
	{ offset: { value, unit }, at, deliveryMethod }: ReminderSchedule,
	/** Formats a date's time on the phone's clock. */
	formatTime: (date: Date) => string,
) {
	const unitText = unit.toLowerCase();
	const distanceText =
		value === 0
			? `The same ${unitText} as`
			: `${value} ${unitText}${value === 1 ? "" : "s"} before`;
	return {
		distanceText,
		atText: at && unit === "DAY" ? `at ${formatTime(atTime(at))} ` : "",
		methodText: deliveryMethod === "EMAIL" ? "email" : "text message",
	};
}

interface Filling {
	/** A date that is on the visit's day in the phone's time zone. */
	startDate: Date;
	/** The text that the client reads. */
	arrivalWindow: string;
	clientName?: string;
	visitLocation?: string;
	defaultEmailTemplate?: string;
	defaultSmsTemplate?: string;
	variables: readonly { name: string; sample?: string | null }[];
}

/** Fills in the templates for this client. */
export function populateTemplates({
	startDate,
	arrivalWindow,
	clientName,
	visitLocation,
	defaultEmailTemplate = "",
	defaultSmsTemplate = "",
	variables,
}: Filling) {
	const values = new Map(variables.map(({ name, sample }) => [name, sample]));
	const date = startDate.toDateString();
	values.set("APPOINTMENT_DATE", date);
	values.set("ARRIVAL_WINDOW", arrivalWindow);
	if (clientName) values.set("CLIENT_NAME", clientName);
	if (visitLocation) values.set("VISIT_LOCATION", visitLocation);
	values.set(
		"WORK_DETAILS",
		[
			`Date: ${date}`,
			`Where: ${values.get("VISIT_LOCATION") ?? ""}`,
			`Estimated Arrival Time: ${arrivalWindow}`,
		].join("\n"),
	);
	const fill = (template: string) =>
		[...values].reduce(
			(text, [name, value]) =>
				text.split(new RegExp(`\\{\\{${name.replace(/\W/g, "\\$&")}\\}\\}`, "i")).join(value ?? ""),
			template,
		);
	return { smsMessage: fill(defaultSmsTemplate), emailMessage: fill(defaultEmailTemplate) };
}
