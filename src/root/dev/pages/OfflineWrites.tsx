/*
 * Exercises writes that may have to wait before they are sent. It loads the scheduled items of the
 * coming days, keeps the visits and shows the first two with buttons for timer, completion and
 * notes. Those buttons write through useVisitWrites, while Queue separately follows the stored
 * writes and shows which ones wait and which were refused.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { addDays, startOfToday } from "date-fns";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { SendState } from "@/components/SendState";
import { NoteFragment } from "@/graphql/documents";
import { storedWrites, storedWritesChanged } from "@/graphql/offline";
import { useDescribeWrite } from "@/modules/OfflineWrites";
import { Button, Content, Heading, Text } from "@/tessaline";
import { useVisitWrites } from "../useVisitWrites";
import type { OpenVisitsQuery, OpenVisitsQueryVariables } from "./OfflineWrites.generated";

const OPEN_VISITS: TypedDocumentNode<OpenVisitsQuery, OpenVisitsQueryVariables> = gql`
	query OpenVisits($startAt: ISO8601DateTime!, $endAt: ISO8601DateTime!) {
		scheduledItems(filter: { occursWithin: { startAt: $startAt, endAt: $endAt } }) {
			nodes {
				id
				... on Visit {
					title
					isComplete
					timeSheetEntries {
						nodes {
							id
							ticking
						}
					}
					job {
						id
						notes(first: 10, sort: { key: CREATED_AT, direction: DESCENDING }) {
							nodes {
								...Note
							}
							totalCount
						}
					}
				}
			}
		}
	}
	${NoteFragment}
`;

/**
 * Picks the member of the union that has a job, which is what sets a visit apart from the other
 * items.
 */
type OpenVisit = Extract<OpenVisitsQuery["scheduledItems"]["nodes"][number], { job: unknown }>;

/** This week, from tomorrow on: what isn't done yet. */
const nextDays = () => ({
	startAt: addDays(startOfToday(), 1).toISOString(),
	endAt: addDays(startOfToday(), 8).toISOString(),
});

/** Visit timers, notes and completions, which have no screen yet, and what waits to be sent. */
export default function OfflineWrites() {
	// Computed once, so the window doesn't move if midnight passes while the page is open.
	const [variables] = useState(nextDays);
	const { data, error } = useQuery(OPEN_VISITS, { variables });
	// Other items come back with only an id, so the check for job drops them and narrows the type
	// as well.
	const visits = (data?.scheduledItems.nodes ?? []).filter((one): one is OpenVisit => "job" in one);
	return (
		<ScrollView>
			<Content>
				<Queue />
				{error ? <Text variation="error">{error.message}</Text> : null}
				{visits.slice(0, 2).map((visit, index) => (
					<Visit key={visit.id} visit={visit} name={`visit ${index + 1}`} />
				))}
			</Content>
		</ScrollView>
	);
}

/**
 * A note whose id starts with temp- is marked as waiting to be sent.
 */
function Visit({ visit, name }: { visit: OpenVisit; name: string }) {
	const { startTimer, stopTimer, addNote, complete, reopen } = useVisitWrites({
		id: visit.id,
		jobId: visit.job.id,
	});
	// One ticking entry is enough for the button to say Stop; an empty list gives Start.
	const isRunning = visit.timeSheetEntries.nodes.some(({ ticking }) => ticking);
	// The query returns ten notes at most, so the next one is numbered from the total: with 12
	// notes the button adds Note 13.
	const { nodes: notes, totalCount } = visit.job.notes;
	return (
		<Content childSpacing="small" spacing="none">
			<Heading>{visit.title ?? name}</Heading>
			<Button
				label={`${isRunning ? "Stop" : "Start"} timer of ${name}`}
				size="small"
				onPress={() => (isRunning ? stopTimer() : startTimer())}
			/>
			<Button
				label={`${visit.isComplete ? "Reopen" : "Complete"} ${name}`}
				size="small"
				type="secondary"
				onPress={visit.isComplete ? reopen : complete}
			/>
			<Button
				label={`Add note to ${name}`}
				size="small"
				type="secondary"
				onPress={() => addNote(`Note ${totalCount + 1}`)}
			/>
			{notes.map(({ id, message }) => (
				<View key={id}>
					<Text>{message}</Text>
					{id.startsWith("temp-") ? <SendState state="waiting" /> : null}
				</View>
			))}
		</Content>
	);
}

function Queue() {
	// Passed as a function, so React calls it for the first render only.
	const [writes, setWrites] = useState(storedWrites);
	const { describe } = useDescribeWrite();
	useEffect(() => {
		// A change is only a signal: the whole list is read again. The cleanup ends the
		// subscription when the page closes.
		const changes = storedWritesChanged.subscribe(() => setWrites(storedWrites()));
		return () => changes.unsubscribe();
	}, []);
	return (
		<Content childSpacing="small" spacing="none">
			<Text emphasis="strong">{`Waiting: ${writes.length}`}</Text>
			{writes.map(([key, write]) => (
				<View key={key}>
					<Text>{describe(write)}</Text>
					<SendState state={write.refusal ? "failed" : "waiting"} />
				</View>
			))}
		</Content>
	);
}
