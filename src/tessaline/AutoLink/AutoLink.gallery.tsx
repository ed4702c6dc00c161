import { ScrollView, View } from "react-native";
import { Content } from "../Content";
import { Toast } from "../Toast";
import { AutoLink } from "./AutoLink";

const texts = [
	"Call Dana at 208-555-0134 before you come, or write to dana@example.com. Plans: https://example.com/plans?lot=12 and www.example.com.",
	"No links: gate code 1234, lot 12.50, ftp://www.example.com, file://www.example.com/notes",
	"Mantenimiento de jardines Villanueva e Hijos: +34 612 345 678",
];

const Page = () => (
	<View style={{ flex: 1 }}>
		<ScrollView>
			<Content>
				{texts.map((text) => (
					<AutoLink key={text} bottomTabsVisible={false}>
						{text}
					</AutoLink>
				))}
				<AutoLink phone={false} selectable={false}>
					Without phone numbers: 208-555-0134, dana@example.com
				</AutoLink>
			</Content>
		</ScrollView>
		<Toast />
	</View>
);

export default { title: "AutoLink", Page };
