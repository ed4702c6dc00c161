import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";
import { createSampleLineItems } from "../LineItem/sampleCatalogue";

/**
 * Client, title, day of the assessment ("none" without one, "open" without a date), and the request's later
 * state.
 */
const requests: [client: string, title: string, day: number | "none" | "open", state?: string][] = [
	["Dylan Cardinal", "New sod for the back yard", "none"],
	["Rosalind Achterberg", "Overgrown hedge along the lane", "open"],
	["Kenji Morrison", "Snow clearing for the shop front", 3],
	["Vera Castillo", "Patio and planting beds", 0],
	["Peter Novak", "Irrigation leak near the garage", -2],
	["Lily Whitford", "Monthly garden care", -1, "assessed"],
	["Caroline Mackie", "Terrace planters", -3, "assessed"],
	["Sofia Lindgren", "Front bed redesign", -12, "assessed"],
	["Arjun Mehta", "Tree too close to the roof", "none", "archived"],
];

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	for (const [client, title, day, state] of requests) {
		const createdAt = instantInDays(now, typeof day === "number" ? Math.min(day, 0) - 3 : -1, 11);
		const request = db.create(
			"Request",
			{
				clientId: idOf("Client", client),
				propertyId: idOf("Property", client),
				title,
				isArchived: state === "archived",
				requestDetails: {
					id: idOf("RequestDetails", title),
					formId: idOf("Form", "Request form"),
					source: "EXTERNAL_REQUEST",
					form: {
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
					},
				},
				createdAt,
				updatedAt: createdAt,
			},
			title,
		);
		if (day === "none") continue;
		db.create(
			"Assessment",
			{
				requestId: request.id,
				instructions: "Take pictures and measure the beds.",
				startAt: day === "open" ? null : instantInDays(now, day, 15),
				endAt: day === "open" ? null : instantInDays(now, day, 16),
				allDay: false,
				isComplete: state === "assessed",
				assignedUserIds: day === "open" ? [] : [idOf("User", "tom")],
				createdById: idOf("User", "maya"),
			},
			title,
		);
	}
	createSampleLineItems(db, "Request", "Monthly garden care", [["Garden bed maintenance", 4]]);
};
