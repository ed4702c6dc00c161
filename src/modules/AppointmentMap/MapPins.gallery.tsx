import { View } from "react-native";
import { tokens } from "@/tessaline";
import { DynamicMarkerIcon } from "./DynamicMarkerIcon";
import type { MapMarker } from "./types";

const pin = (type: string, fields: Partial<MapMarker> = {}): MapMarker => ({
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
const kinds = ["visit", "assessment", "task"];
const together = { label: "Multiple", appointmentIds: ["1", "2", "3"] };

const rows: MapMarker[][] = [
	kinds.map((kind) => pin(kind)),
	kinds.map((kind) => pin(kind, { initialsOfAssignees: ["MT", "DW"] })),
	[12, 4].map((people) => pin("visit", { initialsOfAssignees: Array(people).fill("LF") })),
	kinds.map((kind) => pin(kind, { isUnscheduled: true, label: "Anytime" })),
	[
		pin("visit", { isComplete: true }),
		pin("visit", together),
		pin("visit", { ...together, isComplete: true }),
	],
];

const Pins = () => (
	<View style={{ gap: 12, padding: 12, backgroundColor: tokens["color-surface--background"] }}>
		{rows.map((row, at) => (
			<View key={String(at)} style={{ gap: 8 }}>
				{row.map((marker, place) => (
					<View key={String(place)} style={{ flexDirection: "row" }}>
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
