/*
 * A gallery page for comparing the looks of map pins. Sample markers are built once from shared
 * defaults, and each is drawn three times side by side: in the user's own view, in the team view,
 * and focused in the team view.
 */
import { View } from "react-native";
import { tokens } from "@/tessaline";
import { DynamicMarkerIcon } from "./DynamicMarkerIcon";
import type { MapMarker } from "./types";

/**
 * `fields` is spread last, so it overrides any default, including the single appointment and
 * assignee.
 */
const createMarker = (type: string, fields: Partial<MapMarker> = {}): MapMarker => ({
	id: type,
	type,
	label: "10:30 AM",
	initialsOfAssignees: ["MT"],
	isComplete: false,
	isUnscheduled: false,
	coordinates: { latitude: 0, longitude: 0 },
	appointmentIds: ["1"],
	...fields,
});
const types = ["visit", "assessment", "task"];
const together = { label: "Multiple", appointmentIds: ["1", "2", "3"] };

/**
 * The row with 12 and 4 people covers both text sizes of the further members' number: "+11" is set
 * in 10 and "+3" in 12.
 */
const rows: MapMarker[][] = [
	types.map((type) => createMarker(type)),
	types.map((type) => createMarker(type, { initialsOfAssignees: ["MT", "DW"] })),
	[12, 4].map((people) => createMarker("visit", { initialsOfAssignees: Array(people).fill("LF") })),
	types.map((type) => createMarker(type, { isUnscheduled: true, label: "Anytime" })),
	[
		createMarker("visit", { isComplete: true }),
		createMarker("visit", together),
		createMarker("visit", { ...together, isComplete: true }),
	],
];

const Pins = () => (
	<View style={{ gap: 12, padding: 12, backgroundColor: tokens["color-surface--background"] }}>
		{rows.map((row, rowIndex) => (
			<View key={String(rowIndex)} style={{ gap: 8 }}>
				{row.map((marker, markerIndex) => (
					<View key={String(markerIndex)} style={{ flexDirection: "row" }}>
						<DynamicMarkerIcon hasLabel marker={marker} isFocused={false} isTeamView={false} />
						<DynamicMarkerIcon hasLabel marker={marker} isFocused={false} isTeamView />
						<DynamicMarkerIcon hasLabel marker={marker} isFocused isTeamView />
					</View>
				))}
			</View>
		))}
	</View>
);

export default { title: "Map pins", Page: Pins };
