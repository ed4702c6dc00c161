import type { VisitReminderTemplatesQuery } from "./documents.generated";

type ClientNotification = NonNullable<VisitReminderTemplatesQuery["clientNotification"]>;
type NotificationSchedule = ClientNotification["schedules"]["nodes"][number];

/** When and how the client is reminded. */
export type ReminderSchedule = Omit<NotificationSchedule, "__typename">;

/** The reminders of a business that has never changed them. */
export const getDefaultReminderSchedule = (isSecondBySms: boolean): ReminderSchedule[] => [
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
		deliveryMethod: isSecondBySms ? "SMS" : "EMAIL",
		offset: { value: 1, unit: "HOUR" },
		at: null,
	},
];

/** Converts "18:30" to today's date at that time on the phone's clock. */
function getTodayAt(time: string): Date {
	const [hours = 0, minutes = 0] = time.split(":").map(Number);
	return new Date(new Date().setHours(hours, minutes, 0, 0));
}

/** The parts of "1 day before the appointment at 6:30 PM by text message". Not translated. */
export function stringifySchedule(
	{ offset: { value, unit }, at, deliveryMethod }: ReminderSchedule,
	/** Formats a date's time on the phone's clock. */
	formatTime: (date: Date) => string,
) {
	const unitText = unit.toLowerCase();
	const pluralUnitText = value === 1 ? unitText : `${unitText}s`;
	return {
		distanceText: value === 0 ? `The same ${unitText} as` : `${value} ${pluralUnitText} before`,
		atText: at && unit === "DAY" ? `at ${formatTime(getTodayAt(at))} ` : "",
		methodText: deliveryMethod === "EMAIL" ? "email" : "text message",
	};
}

interface ReminderData {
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
}: ReminderData) {
	const variableValues = new Map(variables.map(({ name, sample }) => [name, sample]));
	const visitDate = startDate.toDateString();
	variableValues.set("APPOINTMENT_DATE", visitDate);
	variableValues.set("ARRIVAL_WINDOW", arrivalWindow);
	if (clientName) variableValues.set("CLIENT_NAME", clientName);
	if (visitLocation) variableValues.set("VISIT_LOCATION", visitLocation);
	variableValues.set(
		"WORK_DETAILS",
		[
			`Date: ${visitDate}`,
			`Where: ${variableValues.get("VISIT_LOCATION") ?? ""}`,
			`Estimated Arrival Time: ${arrivalWindow}`,
		].join("\n"),
	);
	const fillIn = (template: string) => {
		let text = template;
		for (const [name, value] of variableValues) {
			const escapedName = name.replace(/\W/g, "\\$&");
			const placeholder = new RegExp(`\\{\\{${escapedName}\\}\\}`, "gi");
			text = text.replace(placeholder, () => value ?? "");
		}
		return text;
	};
	return { smsMessage: fillIn(defaultSmsTemplate), emailMessage: fillIn(defaultEmailTemplate) };
}
