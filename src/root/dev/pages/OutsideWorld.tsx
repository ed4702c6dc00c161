/*
 * Drives the simulator found on globalThis. Buttons send it network changes, links and push
 * messages, and the last section reads back the notices on display and lets them be pressed.
 * Without a simulator only a line of text is shown. The reminder takes another path than the
 * pushes, as it goes through the app's own LocalNotification.
 */
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { Button, Content, Heading, InputText, Text } from "@/tessaline";
import { buildNavigationContext, LocalNotification } from "@/utils/notifications";

/**
 * The part of the simulator used here: send passes an event by name, and reported returns what was
 * reported under a name, newest last.
 */
interface Simulator {
	send(event: string, value: unknown): Promise<void>;
	reported(name: string): unknown[];
}
/**
 * Reports are cast to this shape without a check, so it must match what the simulator gives.
 */
interface DisplayedNotice {
	id: string;
	title?: string;
	body?: string;
	buttons: { id: string; title: string }[];
}

/** The simulator that browser builds have; undefined on phones. */
const simulator = (globalThis as { outside?: Simulator }).outside;

/**
 * The keys become button labels. A sample without a title, such as Data message, is pushed without
 * a notification part.
 */
const sampleMessages: Record<
	string,
	{ title?: string; body?: string; data: Record<string, string> }
> = {
	"Quote approved": {
		title: "Quote approved",
		body: "Harriet Bloom approved quote #1042",
		data: { type: "Client Approved Quote", resource: "quotes", encodedId: "MTA0Mg==" },
	},
	"Visit changed": {
		title: "Visit moved",
		body: "Lawn care for Ortiz starts at 10:30 AM",
		data: { type: "Visit Changed", resource: "visits", encodedId: "MTI=" },
	},
	"New text": {
		title: "Harriet Bloom",
		body: "Could you come an hour later?",
		data: { type: "Message", resource: "SmsConversationList", encodedId: "NDI=" },
	},
	"Without a screen": {
		title: "Payout sent",
		body: "$1,204.50 is on its way to your bank",
		data: { type: "Payout" },
	},
	"Data message": { data: { type: "Data Message" } },
};

/**
 * Built anew on each press, so that its period fits the current time: it began a second ago and
 * ends in an hour, 3,600,000 ms. The inner data is turned into a JSON string because the values of
 * a push's data are strings here.
 */
const createOutageMessage = () => ({
	data: {
		type: "out-of-band-mobile-messaging",
		json: JSON.stringify({
			data: {
				id: "outage",
				message: "Payments are <b>slower</b> today. <a href='https://example.com'>More</a>",
				startAt: new Date(Date.now() - 1000).toISOString(),
				endAt: new Date(Date.now() + 3_600_000).toISOString(),
				dismissable: true,
			},
		}),
	},
});

const showReminder = () =>
	LocalNotification.displayNotification({
		title: "You've arrived",
		body: "Start the timer for Lawn care?",
		context: buildNavigationContext("VisitView", "MTI=", "visitId"),
		iosSettings: { categoryId: "startTimer" },
	});

/**
 * A changed notice shows up about half a second later at most.
 */
const REFRESH_INTERVAL_MS = 500;

/** Simulates external events: messages, links, a lost connection. Also shows the phone's notifications. */
export default function OutsideWorld() {
	const [link, setLink] = useState("brisko://JobCreate");
	const [isOnline, setIsOnline] = useState(true);
	const [appState, setAppState] = useState<"open" | "background">("open");
	// Placed after the hooks, so that they run in the same order on each render. Below this line
	// simulator is defined.
	if (!simulator) return <Text>On a phone the world outside is real.</Text>;

	// Adds the app state chosen with the toggle, so the same sample can arrive with the app open
	// or in the background.
	const push = ({ title, body, data }: (typeof sampleMessages)[string]) =>
		void simulator.send("push", {
			notification: title ? { title, body } : undefined,
			data,
			app: appState,
		});
	return (
		<ScrollView>
			<Content>
				<Button
					label={isOnline ? "Go offline" : "Go online"}
					onPress={() => {
						// Both calls use the isOnline of this render, so the simulator and the
						// label get the same new value.
						void simulator.send("network", { isConnected: !isOnline });
						setIsOnline(!isOnline);
					}}
				/>
				<InputText placeholder="Link" value={link} onChangeText={setLink} />
				<Button
					label="Follow the link"
					type="secondary"
					onPress={() => void simulator.send("link arrived", link)}
				/>
				<Heading>Push a message</Heading>
				<Button
					label={
						appState === "open" ? "While the app is open" : "While the app is in the background"
					}
					type="tertiary"
					onPress={() => setAppState(appState === "open" ? "background" : "open")}
				/>
				{Object.entries(sampleMessages).map(([name, sample]) => (
					<Button
						key={name}
						label={name}
						size="small"
						type="secondary"
						onPress={() => push(sample)}
					/>
				))}
				<Button
					label="Outage"
					size="small"
					type="secondary"
					onPress={() => push(createOutageMessage())}
				/>
				<Button
					label="Reminder"
					size="small"
					type="secondary"
					onPress={() => void showReminder()}
				/>
				<Heading>Notification centre</Heading>
				<NotificationCentre simulator={simulator} />
			</Content>
		</ScrollView>
	);
}

/** The simulator doesn't report changes of the notifications, so they are read again and again. */
function NotificationCentre({ simulator }: { simulator: Simulator }) {
	// The count itself is never read. Raising it forces a render, and each render reads the
	// notices again.
	const [, setRefreshCount] = useState(0);
	useEffect(() => {
		const timer = setInterval(() => setRefreshCount((count) => count + 1), REFRESH_INTERVAL_MS);
		return () => clearInterval(timer);
	}, []);
	// The last report is taken as the full list on display; before the first report the list is
	// empty.
	const notices = (simulator.reported("notices on display").at(-1) ?? []) as DisplayedNotice[];
	if (notices.length === 0) return <Text variation="subdued">Empty</Text>;
	return (
		<Content spacing="none">
			{notices.map(({ id, title, body, buttons }) => (
				<View key={id}>
					<Text emphasis="strong">{title}</Text>
					<Text>{body}</Text>
					<Button
						label={`Press ${title}`}
						size="small"
						type="secondary"
						onPress={() => void simulator.send("notice pressed", { id })}
					/>
					{buttons.map((button) => (
						<Button
							key={button.id}
							label={button.title}
							size="small"
							onPress={() => void simulator.send("notice pressed", { id, button: button.id })}
						/>
					))}
				</View>
			))}
		</Content>
	);
}
