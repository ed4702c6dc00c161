/*
 * Lists today's scheduled items and keeps them current. A subscription event or a call from
 * useMissedNews refetches the same query, and the counter rises for subscription events only.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery, useSubscription } from "@apollo/client/react";
import { useState } from "react";
import { ScrollView } from "react-native";
import { useMissedNews } from "@/graphql/clients";
import { SCHEDULE_DID_CHANGE_SUBSCRIPTION } from "@/graphql/documents";
import { Content, Text } from "@/tessaline";
import type { LiveScheduleQuery, LiveScheduleQueryVariables } from "./LiveData.generated";

const LIVE_SCHEDULE_QUERY: TypedDocumentNode<LiveScheduleQuery, LiveScheduleQueryVariables> = gql`
	query LiveSchedule($startAt: ISO8601DateTime!, $endAt: ISO8601DateTime!) {
		scheduledItems(filter: { occursWithin: { startAt: $startAt, endAt: $endAt } }) {
			nodes {
				id
				title
			}
		}
	}
`;

function today(): LiveScheduleQueryVariables {
	const startAt = new Date(new Date().setHours(0, 0, 0, 0)).toISOString();
	// Hour 24 rolls over to the next local midnight, which also holds on days of 23 or 25 hours
	// when the clocks change.
	return { startAt, endAt: new Date(new Date().setHours(24, 0, 0, 0)).toISOString() };
}

/** Everybody's day, which follows what happens elsewhere for as long as the page is open. */
export default function LiveData() {
	// Computed once, so a page left open past midnight keeps the day it was opened on.
	const [variables] = useState(today);
	const [changes, setChanges] = useState(0);
	const { data, error, refetch } = useQuery(LIVE_SCHEDULE_QUERY, { variables });
	const fetchAgain = () => {
		// A failure shows through the query.
		refetch().catch(() => undefined);
	};
	useSubscription(SCHEDULE_DID_CHANGE_SUBSCRIPTION, {
		// The content of the event isn't used. It only tells that something changed, and the query
		// fetches the list anew.
		onData() {
			setChanges((count) => count + 1);
			fetchAgain();
		},
	});
	useMissedNews(fetchAgain);

	return (
		<ScrollView>
			<Content>
				<Text variation="subdued">{`Changes so far: ${changes}`}</Text>
				{error ? <Text variation="error">{error.message}</Text> : null}
				{data?.scheduledItems.nodes.map(({ id, title }) => (
					<Text key={id}>{title}</Text>
				))}
			</Content>
		</ScrollView>
	);
}
