/*
 * Tests how the schedule's choices are restored, saved and changed, without rendering the screen
 * itself. A single hook runs the same store hooks as the screen, inside real contexts with a fake
 * server and a fake route. The tests put a value into local storage, open the schedule, and
 * compare the resulting choices or what was written back. Storage outlives each test, so those
 * that depend on its content set it first.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { NavigationRouteContext } from "@react-navigation/native";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ComponentProps, PropsWithChildren } from "react";
import { of } from "rxjs";
import { AuthorizationContext } from "@/providers/Authorization";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import {
	SelectedScheduleView,
	useInitializeScheduleStore,
	useScheduleStore,
	useSelectedDate,
} from "@/providers/ScheduleStore";
import { SessionContext } from "@/providers/Session";
import { createStore, StoreContext } from "@/providers/SessionStore";
import { UserContext } from "@/providers/User";
import { encodedId } from "@/utils/encodedId";
import { defaultUser } from "@/utils/permissions";
import { storage } from "@/utils/storage";
import { useFollowTeam, useScheduleViewStorage, useSyncScheduleViewWithStorage } from "../../store";
import { useScheduleViewVoiceControl } from "./useScheduleViewVoiceControl";

/**
 * The same user as the session's userId "7", in the encoded form that the storage key and the
 * team's nodes use.
 */
const me = { id: encodedId(7), name: { full: "Maya" } };
const key = generateLocalCacheKey(LocalCacheKeys.SCHEDULE, { userId: me.id });
/**
 * The voice control remembers applied params by object identity for as long as the module lives,
 * so a second test that passes this same object would see no effect. It needs an object of its
 * own.
 */
const voiceParams = { usingVoiceNav: true, subView: "List", selectedDate: "2026-03-05" };

/** Renders the schedule for Maya. */
function openSchedule({ rights = ["manageSchedule"], params = {}, team = [me] } = {}) {
	// Apollo's cache identifies objects by type name and id, so the plain members get their type
	// names here.
	const nodes = team.map(({ id, name }) => ({
		__typename: "User",
		id,
		name: { __typename: "Name", ...name },
	}));
	const users = { __typename: "UserConnection", nodes };
	// The link answers every operation with the same team, so no request leaves the test.
	const client = new ApolloClient({
		cache: new InMemoryCache(),
		link: new ApolloLink(() => of({ data: { users } })),
	});
	const user = { ...defaultUser, name: "Maya" };
	// Created outside Providers, so the choices survive a rerender.
	const store = createStore();
	// A mutable holder that Providers reads at each render. This lets refetchUser swap the user
	// under a mounted hook.
	const context = { user };
	const Providers = ({ children }: PropsWithChildren) => (
		<ApolloProvider client={client}>
			<SessionContext
				value={{ session: { userId: "7" } } as ComponentProps<typeof SessionContext>["value"]}
			>
				<UserContext value={{ user: context.user } as ComponentProps<typeof UserContext>["value"]}>
					<AuthorizationContext value={{ can: (right) => rights.includes(right) }}>
						<StoreContext value={store}>
							<NavigationRouteContext value={{ key: "a", name: "SCHEDULE", params }}>
								{children}
							</NavigationRouteContext>
						</StoreContext>
					</AuthorizationContext>
				</UserContext>
			</SessionContext>
		</ApolloProvider>
	);
	const { result, rerender } = renderHook(
		() => {
			// The calls follow the order in which the screen makes them, with the store's value
			// and setter added for the assertions.
			useInitializeScheduleStore();
			const [choices, choose] = useScheduleStore();
			useScheduleViewVoiceControl();
			useScheduleViewStorage();
			useSyncScheduleViewWithStorage();
			useFollowTeam();
			return { choices, choose, date: useSelectedDate()[0] };
		},
		{ wrapper: Providers },
	);
	// Gives the context a new user object with another name and renders again, as a finished
	// refetch would.
	const refetchUser = (name: string) => {
		context.user = { ...user, name };
		rerender({});
	};
	return { schedule: result, refetchUser };
}

// Each row holds a title, the stored value, the user's rights and the expected choices. In the
// third row the stored List is kept, but without manageSchedule Tom gives way to Maya. In the last
// row each invalid field falls back by itself: "Year" to Day, the blank id to Maya, and "yes" to
// false.
test.each<[string, unknown, string[], object]>([
	["nothing", undefined, ["manageSchedule"], { selectedView: "Day", selectedAssignedUsers: [me] }],
	[
		"a list of others",
		{ selectedView: "List", selectedAssignedUsers: [{ id: "8", name: { full: "Tom" } }] },
		["manageSchedule"],
		{ selectedView: "List", selectedAssignedUsers: [{ id: "8", name: { full: "Tom" } }] },
	],
	[
		"others, whom he may no longer see",
		{ selectedView: "List", selectedAssignedUsers: [{ id: "8", name: { full: "Tom" } }] },
		[],
		{ selectedView: "List", selectedAssignedUsers: [me] },
	],
	[
		"what no version would write",
		{ selectedView: "Year", selectedAssignedUsers: [{ id: " " }], isWeekendHidden: "yes" },
		["manageSchedule"],
		{ selectedView: "Day", selectedAssignedUsers: [me], isWeekendHidden: false },
	],
])("the schedule opens as it was left: %s", (_, stored, rights, expected) => {
	// Clears what an earlier row has saved; the first row then opens with nothing stored.
	storage.remove(key);
	if (stored) storage.write(key, stored);
	const { schedule } = openSchedule({ rights });
	expect(schedule.current.choices).toMatchObject(expected);

	act(() =>
		schedule.current.choose((state) => ({ ...state, selectedView: SelectedScheduleView.Map })),
	);
	// No row stores or chooses showUnscheduled, so its presence shows that defaults are written
	// along with the change.
	expect(storage.readObject(key)).toMatchObject({ selectedView: "Map", showUnscheduled: true });
});

test("another view can be chosen when the phone's store is full", () => {
	const { schedule } = openSchedule();
	// Replaced only after the schedule is open, so that just the writes caused by the change
	// throw. The choice must still hold in memory.
	const write = jest.spyOn(storage, "write").mockImplementation(() => {
		throw new Error("QuotaExceededError");
	});
	act(() =>
		schedule.current.choose((state) => ({ ...state, selectedView: SelectedScheduleView.List })),
	);
	// Restored before the assertion, so that a failure there doesn't leave later tests with a
	// throwing store.
	write.mockRestore();
	expect(schedule.current.choices.selectedView).toBe("List");
});

test("what the voice assistant was asked for is shown once, however often the user is fetched", () => {
	// Must precede the rendering, as the voice control starts its timeout of 1000 ms in an effect.
	// Advancing by the same 1000 ms fires it.
	jest.useFakeTimers();
	const { schedule, refetchUser } = openSchedule({ params: voiceParams });
	act(() => jest.advanceTimersByTime(1000));
	expect(schedule.current.choices.selectedView).toBe("List");
	// The month counts from zero, so this is local midnight on 5 March, the calendar day in
	// voiceParams.
	expect(schedule.current.date).toEqual(new Date(2026, 2, 5));

	act(() =>
		schedule.current.choose((state) => ({ ...state, selectedView: SelectedScheduleView.Day })),
	);
	// The new user can make the voice control's effect run again. Its params are already marked as
	// applied, so even after another second Day must not turn back into List.
	refetchUser("Maya Okafor");
	act(() => jest.advanceTimersByTime(1000));
	expect(schedule.current.choices.selectedView).toBe("Day");
	jest.useRealTimers();
});

const ann = { id: encodedId(8), name: { full: "Ann" } };
const bob = { id: encodedId(9), name: { full: "Bob" } };
// Each row holds a title, the stored selection, the ids of the whole team at that time, the
// present team and the expected names in order. In the first row the selection equals the old team
// of Maya and Ann, so Bob is added. In the second only Maya of those two was selected, so she
// stays alone. In the last Bob is added and Ann, who is no longer in the team, is kept at the end.
test.each([
	[
		"a new colleague comes to everybody",
		[me, ann],
		[me.id, ann.id],
		[me, ann, bob],
		[me, ann, bob],
	],
	["but not to some of them", [me], [me.id, ann.id], [me, ann, bob], [me]],
	["who has left stays with his visits", [ann, bob], undefined, [me, bob], [bob, ann]],
	["also if nobody else was shown", [ann], undefined, [me, bob], [ann]],
	[
		"and if a new colleague comes to everybody",
		[me, ann],
		[me.id, ann.id],
		[me, bob],
		[me, bob, ann],
	],
])("the schedule follows the team: %s", async (_, selected, wholeTeam, team, expected) => {
	// Overwrites the whole entry, so no choices from earlier tests remain. Rows with undefined
	// have no stored team to compare with.
	storage.write(key, { selectedAssignedUsers: selected, wholeTeam });
	const { schedule } = openSchedule({ team });
	const getVisibleNames = () =>
		schedule.current.choices.selectedAssignedUsers.map(({ name }) => name.full);
	// The team comes from a query, so the names are polled until they match, order included.
	await waitFor(() => expect(getVisibleNames()).toEqual(expected.map(({ name }) => name.full)));
});
