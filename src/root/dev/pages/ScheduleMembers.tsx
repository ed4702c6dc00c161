import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { ScrollView } from "react-native";
import {
	type ScheduleMember,
	useInitializeScheduleStore,
	useScheduleStore,
} from "@/providers/ScheduleStore";
import { Checkbox, Content, Text } from "@/tessaline";
import type {
	ScheduleMembersQuery,
	ScheduleMembersQueryVariables,
} from "./ScheduleMembers.generated";

const SCHEDULE_MEMBERS_QUERY: TypedDocumentNode<
	ScheduleMembersQuery,
	ScheduleMembersQueryVariables
> = gql`
	query ScheduleMembers {
		users(filter: { status: ACTIVATED }) {
			nodes {
				id
				name {
					full
				}
			}
		}
	}
`;

/** Whose days the schedule shows, until its filter screen can choose them. */
export default function ScheduleMembers() {
	useInitializeScheduleStore();
	const [{ selectedAssignedUsers: chosen }, setSchedule] = useScheduleStore();
	const { data, error } = useQuery(SCHEDULE_MEMBERS_QUERY);
	const toggle = ({ id, name }: ScheduleMember) => {
		const others = chosen.filter((member) => member.id !== id);
		const next = others.length < chosen.length ? others : [...chosen, { id, name }];
		// One always stays.
		if (next.length > 0) setSchedule((state) => ({ ...state, selectedAssignedUsers: next }));
	};
	return (
		<ScrollView>
			<Content>
				{error ? <Text variation="error">{error.message}</Text> : null}
				{data?.users?.nodes.map((member) => (
					<Checkbox
						key={member.id}
						label={member.name.full}
						checked={chosen.some(({ id }) => id === member.id)}
						onChange={() => toggle(member)}
					/>
				))}
			</Content>
		</ScrollView>
	);
}
