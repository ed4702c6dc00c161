import { instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Seed } from "../../core/types";
import { createSampleLineItems } from "../LineItem/sampleCatalogue";

interface SampleRequest {
	client: string;
	/** Also the request's seed name. */
	title: string;
	/** The day of its assessment, counted from today. */
	assessmentDay?: number | "unscheduled";
	isAssessed?: boolean;
	isArchived?: boolean;
}

const requests: SampleRequest[] = [
	{ client: "Dylan Cardinal", title: "New sod for the back yard" },
	{
		client: "Rosalind Achterberg",
		title: "Overgrown hedge along the lane",
		assessmentDay: "unscheduled",
	},
	{ client: "Kenji Morrison", title: "Snow clearing for the shop front", assessmentDay: 3 },
	{ client: "Vera Castillo", title: "Patio and planting beds", assessmentDay: 0 },
	{ client: "Peter Novak", title: "Irrigation leak near the garage", assessmentDay: -2 },
	{ client: "Lily Whitford", title: "Monthly garden care", assessmentDay: -1, isAssessed: true },
	{ client: "Caroline Mackie", title: "Terrace planters", assessmentDay: -3, isAssessed: true },
	{ client: "Sofia Lindgren", title: "Front bed redesign", assessmentDay: -12, isAssessed: true },
	{ client: "Arjun Mehta", title: "Tree too close to the roof", isArchived: true },
];

/** The form that the client has filled in on the website. */
const submittedFormOf = ({ title }: SampleRequest) => ({
	id: idOf("SubmittedForm", title),
	name: "Request form",
	requiredFieldsCount: 1,
	sections: [
		{
			key: "service",
			label: "Service details",
			sortOrder: 1,
			items: [
				{
					__typename: "FormTextInput",
					key: "work",
					label: "What can we do for you?",
					sortOrder: 1,
					type: "text",
					isRequired: true,
					answer: `${title}. Mornings suit us best.`,
				},
			],
		},
	],
});

/** The number of days from today to the request, which came three days before its assessment. */
function creationDayOf({ assessmentDay }: SampleRequest): number {
	return typeof assessmentDay === "number" ? Math.min(assessmentDay, 0) - 3 : -1;
}

function createRequest(db: Records, now: Date, request: SampleRequest) {
	const { client, title } = request;
	const createdAt = instantInDays(now, creationDayOf(request), 11);
	db.create(
		"Request",
		{
			clientId: idOf("Client", client),
			propertyId: idOf("Property", client),
			title,
			isArchived: Boolean(request.isArchived),
			requestDetails: {
				id: idOf("RequestDetails", title),
				formId: idOf("Form", "Request form"),
				source: "EXTERNAL_REQUEST",
				form: submittedFormOf(request),
			},
			createdAt,
			updatedAt: createdAt,
		},
		title,
	);
}

function createAssessment(db: Records, now: Date, request: SampleRequest) {
	const { title, assessmentDay } = request;
	if (assessmentDay === undefined) return;
	const isScheduled = assessmentDay !== "unscheduled";
	db.create(
		"Assessment",
		{
			requestId: idOf("Request", title),
			instructions: "Take pictures and measure the beds.",
			startAt: isScheduled ? instantInDays(now, assessmentDay, 15) : null,
			endAt: isScheduled ? instantInDays(now, assessmentDay, 16) : null,
			allDay: false,
			isComplete: Boolean(request.isAssessed),
			assignedUserIds: isScheduled ? [idOf("User", "tom")] : [],
			createdById: idOf("User", "maya"),
		},
		title,
	);
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	for (const request of requests) {
		createRequest(db, now, request);
		createAssessment(db, now, request);
	}
	createSampleLineItems(db, "Request", "Monthly garden care", [["Garden bed maintenance", 4]]);
};
