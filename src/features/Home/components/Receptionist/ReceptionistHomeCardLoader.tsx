import { useIntl } from "react-intl";
import { DetailsErrorState } from "@/features/BusinessHealth";
import { AiReceptionistSessionStatusType } from "@/graphql/enums";
import { useShouldShowReceptionist } from "@/hooks/useShouldShowReceptionist";
import { open, RECEPTIONIST_DASHBOARD_ROUTE } from "@/navigation/routes";
import { Divider, Glimmer } from "@/tessaline";
import { useKeepHeight } from "../../context";
import { HomeSection } from "../HomeSection";
import { messages } from "./messages";
import { ReceptionistHomeCard } from "./ReceptionistHomeCard";
import { useReceptionistSessionsCount } from "./useReceptionistSessionsCount";

/** What the receptionist has done today, for users who manage it. */
export function ReceptionistHomeCardLoader() {
	const { shouldShowReceptionist } = useShouldShowReceptionist();
	return shouldShowReceptionist ? <SessionCounts /> : null;
}

function SessionCounts() {
	const { formatMessage } = useIntl();
	const { counts, loading, error } = useReceptionistSessionsCount();
	useKeepHeight(loading);
	const renderCounts = () => {
		if (counts)
			return (
				<ReceptionistHomeCard
					{...counts}
					onButtonPress={() =>
						open(RECEPTIONIST_DASHBOARD_ROUTE, {
							initialFilter: AiReceptionistSessionStatusType.NEEDS_ACTION,
						})
					}
				/>
			);
		return loading ? <Glimmer height={48} /> : <DetailsErrorState error={error} />;
	};
	return (
		<>
			<HomeSection
				title={formatMessage(messages.receptionistCardTitle)}
				viewAllLabel={formatMessage(messages.viewAll)}
				onViewAll={() => open(RECEPTIONIST_DASHBOARD_ROUTE)}
			>
				{renderCounts()}
			</HomeSection>
			<Divider />
		</>
	);
}
