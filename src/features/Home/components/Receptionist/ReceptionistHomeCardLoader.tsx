import { useIntl } from "react-intl";
import { View } from "react-native";
import { DetailsErrorState } from "@/features/BusinessHealth";
import { AiReceptionistSessionStatusType } from "@/graphql/enums";
import { useShouldShowReceptionist } from "@/hooks/useShouldShowReceptionist";
import { open, RECEPTIONIST_DASHBOARD_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, Divider, Glimmer, Heading } from "@/tessaline";
import { useKeepPlace } from "../../context";
import { messages } from "./messages";
import { ReceptionistHomeCard } from "./ReceptionistHomeCard";
import { useReceptionistSessionsCount } from "./useReceptionistSessionsCount";

/** What the receptionist has done today, for whoever looks after it. */
export function ReceptionistHomeCardLoader() {
	return useShouldShowReceptionist().shouldShowReceptionist ? <Sessions /> : null;
}

function Sessions() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { counts, loading, error } = useReceptionistSessionsCount();
	useKeepPlace(loading);
	return (
		<>
			<View style={styles.band}>
				<View style={styles.heading}>
					<View style={styles.title}>
						<Heading>{formatMessage(messages.receptionistCardTitle)}</Heading>
					</View>
					<Button
						label={formatMessage(messages.viewAll)}
						size="small"
						type="tertiary"
						fullWidth={false}
						onPress={() => open(RECEPTIONIST_DASHBOARD_ROUTE)}
					/>
				</View>
				{counts ? (
					<ReceptionistHomeCard
						{...counts}
						onButtonPress={() =>
							open(RECEPTIONIST_DASHBOARD_ROUTE, {
								initialFilter: AiReceptionistSessionStatusType.NEEDS_ACTION,
							})
						}
					/>
				) : loading ? (
					<Glimmer height={48} />
				) : (
					<DetailsErrorState error={error} />
				)}
			</View>
			<Divider />
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		minHeight: 5 * tokens["space-base"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	heading: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
	title: { flex: 1 },
}));
