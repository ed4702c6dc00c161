import { useState } from "react";
import { View } from "react-native";
import { Button, Text, tokens } from "@/tessaline";
import { List, type ListItemProps } from ".";

const press = () => undefined;
const subdued = (text: string) => (
	<Text level="textSupporting" variation="subdued" maxLines="single">
		{text}
	</Text>
);

const rows: ListItemProps[] = [
	{
		id: "job",
		firstColumn: { iconName: "job", iconColor: "greyBlue" },
		primaryText: "Spring cleanup",
		content: { data: "Today | $293.25 | 1804 Alder St", render: subdued },
		lastColumn: { statusLabel: "Action Required", statusType: "warning" },
		onPress: press,
	},
	{
		id: "conversation",
		primaryText: "Mantenimiento de jardines Villanueva e Hijos",
		content: { data: "¿Pueden venir el jueves por la mañana?", render: subdued },
		lastColumn: { dotVisible: true, dotColor: tokens["color-green"], text: "9:40 AM" },
		onPress: press,
	},
	{ id: "active", primaryText: "The one that is chosen", isActive: true, onPress: press },
	{ id: "own", renderOverride: { data: "Drawn by the caller", render: subdued } },
];

function Lists() {
	const [chosen, setChosen] = useState(false);
	const [isLoading, setIsLoading] = useState(false);
	const items = [
		...rows,
		{
			id: "checkbox",
			primaryText: "Fertilizer plan",
			firstColumn: { checkboxChecked: chosen, checkboxOnChange: setChosen },
		},
	];
	return (
		<View style={{ flex: 1 }}>
			<Button
				label={isLoading ? "Show the rows" : "Show an empty list that loads"}
				type="tertiary"
				onPress={() => setIsLoading(!isLoading)}
			/>
			<List
				items={isLoading ? [] : items}
				loading={isLoading}
				fetchingMore={!isLoading}
				listHeader={{ listHeaderText: "Recently active" }}
				emptyContent={{ icon: "search", description: "No results" }}
			/>
		</View>
	);
}

export default { title: "List", Page: Lists };
