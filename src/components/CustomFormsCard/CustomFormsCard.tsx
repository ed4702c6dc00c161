import { View } from "react-native";
import { open, type RouteName } from "@/navigation/routes";
import {
	ActionItem,
	ActionItemGroup,
	buildThemedStyles,
	Card,
	Content,
	type IconName,
	PressableRow,
	Text,
} from "@/tessaline";

interface CustomFormsCardProps {
	cardTitle: string;
	forms: readonly { id: string; name: string }[];
	canEdit?: boolean;
	headerIcon?: IconName;
	emptyMessage?: string;
	/** The screen on which forms are selected. */
	formSelectRouteName?: RouteName;
	navigationParams?: object;
}

/** The forms that belong to a piece of work. */
export function CustomFormsCard({
	cardTitle,
	forms,
	canEdit = false,
	headerIcon,
	emptyMessage,
	formSelectRouteName,
	navigationParams,
}: CustomFormsCardProps) {
	const styles = useStyles();
	const openFormSelection = () => {
		// The caller passes parameters that fit the route.
		if (formSelectRouteName) open(formSelectRouteName, navigationParams as never);
	};
	return (
		<Card>
			{canEdit && forms.length > 0 ? (
				// The forms can still be changed, but the card no longer asks for any, so it has no icon.
				<PressableRow accessibilityLabel={cardTitle} onPress={openFormSelection}>
					<ActionItem icon={headerIcon} title={cardTitle} />
				</PressableRow>
			) : (
				<ActionItem
					icon={headerIcon}
					title={cardTitle}
					actionIcon="plus2"
					onPress={canEdit ? openFormSelection : undefined}
				/>
			)}
			{forms.length > 0 || emptyMessage ? (
				<View style={[styles.forms, headerIcon && styles.besideIcon]}>
					{forms.length > 0 ? (
						<ActionItemGroup>
							{forms.map(({ id, name }) => (
								<ActionItem key={id}>
									<Text>{name}</Text>
								</ActionItem>
							))}
						</ActionItemGroup>
					) : (
						<Content>
							<Text>{emptyMessage}</Text>
						</Content>
					)}
				</View>
			) : null}
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	forms: { marginTop: -tokens["space-slim"] },
	besideIcon: { paddingStart: tokens["space-larger"] },
}));
