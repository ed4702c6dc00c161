import { useState } from "react";
import { FlatList, View } from "react-native";
import { Checkbox } from "../Checkbox";
import { InputSearch } from "../InputSearch";
import { buildThemedStyles } from "../theme";
import { Form } from "./Form";
import { FormBannerMessageType } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1 },
	search: { padding: tokens["space-base"] },
	row: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
}));

const services = Array.from({ length: 500 }, (_, index) => ({
	id: `service${index + 1}`,
	label: `Service ${index + 1}`,
}));

/** A long list that scrolls between the search field and the save bar. */
function PickServices() {
	const styles = useStyles();
	const [search, setSearch] = useState("");
	const [noticeText, setNoticeText] = useState<string>();
	return (
		<View style={styles.screen}>
			<Form
				onSubmit={async (isPickedById: Record<string, boolean>) =>
					Object.values(isPickedById).filter(Boolean).length
				}
				onSubmitSuccess={(count) => setNoticeText(`Saved ${count}`)}
				bannerMessages={
					noticeText
						? [{ message: noticeText, messageType: FormBannerMessageType.NoticeMessage }]
						: undefined
				}
				scrollEnabled={false}
			>
				<View style={styles.search}>
					<InputSearch
						placeholder="Search services"
						value={search}
						onChange={setSearch}
						onDebouncedChange={() => undefined}
					/>
				</View>
				<FlatList
					data={services.filter(({ label }) => label.includes(search))}
					keyboardShouldPersistTaps="handled"
					renderItem={({ item }) => (
						<View style={styles.row}>
							<Checkbox name={item.id} label={item.label} />
						</View>
					)}
				/>
			</Form>
		</View>
	);
}

export default { title: "Form with a long list", Page: PickServices };
