/*
 * Answers questions about an employee's schedule without leaving the current screen. The handler
 * settles whose schedule is meant, checks the permission for someone else's, and turns the range
 * from the business's clock into instants for the query. The items that come back are reduced to a
 * few plain fields, with their times on the business's clock again, and shortened to fit an
 * answer. Failures are recorded and answered as an error.
 */
import { useApolloClient } from "@apollo/client/react";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import type { ScheduledItemsQuery } from "@/graphql/documents/schedule.generated";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { useAuthorize } from "@/providers/Authorization";
import { useEncodedUserId } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { withTimeout } from "@/utils/withTimeout";
import { type AddressParts, formatAddress } from "../forms/clientLookups";
import { LOOKUP_TIMEOUT_MS } from "../lookupTimeout";
import { fromAccountLocalTime, toAccountLocalTime } from "./accountLocalTime";
import { TOOL_NAMES } from "./catalogue";
import { shorten } from "./shorten";
import type { ToolDefinition } from "./ToolManager";
import { buildToolError, toNonEmptyText, useTool } from "./useTool";

const TOOL_NAME = TOOL_NAMES.SCHEDULE_LOOKUP_TOOL_NAME;

/**
 * The start of a day, a time within one, and the last second of a day, in the form without a zone
 * that the handler expects. Both ends of the range share them.
 */
const dateTimeExamples = ["2025-03-31T00:00:00", "2025-03-31T14:30:00", "2024-12-31T23:59:59"];

const scheduleLookupDefinition: ToolDefinition = {
	name: TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Look up the schedule of an employee (a Brisko user), who may be the current user or another user. An employee is not a client, and clients are not employees.",
		"Use this when the user asks about an employee's schedule, what they have coming up, or what is on their calendar for a day or a datetime range.",
		"It returns assessments (with their request), tasks, events and visits (with the job they belong to) for the range.",
		"For \"my schedule\" without a named user, leave userId empty to get the current user's schedule. For a named employee, give that person's userId.",
		"All times, given and returned, are on the business's own clock and carry no time zone: read them out as they are.",
		"For whole days use the start of day (00:00:00) for startAt and the end of day (23:59:59) for endAt.",
		'"today" or "tomorrow": startAt "2025-01-15T00:00:00", endAt "2025-01-15T23:59:59". "Monday to Wednesday": startAt "2025-01-13T00:00:00", endAt "2025-01-15T23:59:59".',
		"Without a date, use today with the matching start and end times.",
		`Unlike ${TOOL_NAMES.NAVIGATE_TO_SCHEDULE_SUBVIEW_TOOL_NAME}, this reads the schedule without navigating: use it when the user wants to KNOW what is on the schedule, and the navigation tools when the user wants to SEE it.`,
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			startAt: {
				type: "string",
				description: "The start of the range, as YYYY-MM-DDTHH:mm:ss without a time zone.",
				examples: dateTimeExamples,
			},
			endAt: {
				type: "string",
				description: "The end of the range, as YYYY-MM-DDTHH:mm:ss without a time zone.",
				examples: dateTimeExamples,
			},
			userId: {
				type: "string",
				description:
					"The EncodedID string of the employee to look up the schedule for. Leave empty to get the current user's schedule.",
			},
		},
		required: ["startAt", "endAt"],
	},
};

type ScheduledItem = ScheduledItemsQuery["scheduledItems"]["nodes"][number];

/**
 * Gives undefined when the property or its address is missing, and the field then disappears from
 * the JSON.
 */
const formatPropertyAddress = (property: { address: AddressParts | null } | null | undefined) =>
	property?.address ? formatAddress(property.address) : undefined;

/** The details that only this type of item has. */
function getDetailsByType(item: ScheduledItem): object {
	// The type decides which fields the item has. Each case moves its own client and property
	// fields to the same `clientName` and `propertyAddress`, so the model needn't know the query's
	// names.
	switch (item.__typename) {
		case "Visit":
			// The job can be missing from a visit. Its fields are then undefined and left out of
			// the answer, while the visit itself stays.
			return {
				clientName: item.visitClient?.name,
				propertyAddress: formatPropertyAddress(item.visitProperty),
				jobId: item.job?.id,
				jobTitle: item.job?.title,
			};
		case "Task":
			return {
				clientName: item.taskClient?.name,
				propertyAddress: formatPropertyAddress(item.taskProperty),
			};
		case "Assessment":
			return {
				clientName: item.assessmentClient?.name,
				propertyAddress: formatPropertyAddress(item.assessmentProperty),
				requestId: item.request?.id,
			};
		// Events are described by their own text and recurrence, and get neither a client nor an
		// address.
		case "Event":
			return { description: item.description, recurringSummary: item.recurringSummary };
	}
}

/** For questions such as "What's on today?" */
export function useScheduleLookupTool(): void {
	// These values come from hooks and so must be read during the render; the handler uses them
	// when the model calls.
	const client = useApolloClient();
	const { can } = useAuthorize();
	const { timeZoneName } = useAccountDateInfo();
	const currentUserId = useEncodedUserId();

	// Nested records become one flat object. Fields that the model has no use for are dropped,
	// which leaves room for more items.
	const toSimplifiedItem = (item: ScheduledItem) => {
		// Null is passed through unchanged, so an item without a start or an end isn't given an
		// invented time.
		const toLocalTime = (instant: string | null) =>
			instant && toAccountLocalTime(timeZoneName, instant);
		return {
			id: item.id,
			typename: item.__typename,
			title: item.title,
			startAt: toLocalTime(item.startAt),
			endAt: toLocalTime(item.endAt),
			allDay: item.allDay,
			isComplete: item.isComplete,
			...getDetailsByType(item),
		};
	};

	useTool(scheduleLookupDefinition, async (toolArguments) => {
		try {
			// An empty or missing ID means the current user, as the description tells the model.
			const userId = toNonEmptyText(toolArguments.userId) ?? currentUserId;
			// The current user's ID is needed even when another employee is asked for, since the
			// query takes both.
			if (!currentUserId || !userId)
				throw new Error("Unable to determine current user ID for schedule lookup.");
			// Users can look up their own schedule without this permission. It is checked before
			// the query, and returned instead of thrown, so a refusal isn't recorded as a failure.
			if (userId !== currentUserId && !can("manageSchedule"))
				return buildToolError("You don't have permission to view other team members' schedules");
			// Kept as the model gave them, because the answer repeats them on the business's
			// clock. Only the query gets instants: for a business in Denver, "2025-01-15T00:00:00"
			// is sent as 07:00 UTC on that day.
			const { startAt, endAt } = toolArguments;
			// The permissions go along as variables, so the query knows whether jobs and requests
			// may be included. A timeout rejects and ends in the `catch` below.
			const { data } = await withTimeout(
				client.query({
					query: SCHEDULED_ITEMS_QUERY,
					variables: {
						assignedTo: [userId],
						startAt: fromAccountLocalTime(timeZoneName, String(startAt)),
						endAt: fromAccountLocalTime(timeZoneName, String(endAt)),
						authenticatedUserId: currentUserId,
						canViewJobs: can("viewJobs"),
						canViewRequests: can("viewRequests"),
						includeLatestTimeSheetEntry: false,
					},
					// The office may have changed the schedule since the last question.
					fetchPolicy: "network-only",
				}),
				LOOKUP_TIMEOUT_MS,
			);
			// Missing data is treated as an empty schedule. The items are reduced before they are
			// shortened, so the limit applies to what the model really gets.
			const items = (data?.scheduledItems.nodes ?? []).map(toSimplifiedItem);
			// A long list ends with a text instead of an item: 300 items cut to 256 close with "…
			// and 44 more, left out here". The default limit leaves room for the other fields.
			return { ok: true, startAt, endAt, userId, items: shorten(items) };
		} catch (error) {
			// Anything can be thrown, so a value that isn't an `Error` is turned into text. The
			// same reason goes to the log and to the model.
			const reason = error instanceof Error ? error.message : String(error);
			recordError(`${TOOL_NAME} failed: ${reason}`);
			return buildToolError(`Failed to fetch schedule: ${reason}`);
		}
	});
}
