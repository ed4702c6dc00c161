import { memo, type RefObject, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Carousel, type CarouselHandle } from "@/components/Carousel";
import {
	open,
	REQUEST_VIEW_ROUTE,
	RequestViewTabScreenName,
	VISIT_VIEW_ROUTE,
	VisitViewOrigin,
} from "@/navigation/routes";
import { buildThemedStyles, Heading, useFreeSpace } from "@/tessaline";
import { PRESSED_APPOINTMENT_CARD, recordEvent } from "@/utils/analytics";
import { encodedId } from "@/utils/encodedId";
import { UNASSIGNED } from "../appointment";
import type { AppointmentGroup } from "../appointmentStatus";
import type { CarouselCard, GroupedCards } from "../groupedCards";
import { messages } from "../messages";
import { AppointmentCard, EmptyAppointmentCard } from "./AppointmentCard";

const MAX_CARD_WIDTH_PX = 400;

interface Props {
	groupedCards: GroupedCards;
	carouselRef: (carousel: CarouselHandle | null) => void;
	/** The group of the last pressed chip: a row that comes into view begins there. */
	lastPressedGroup: RefObject<AppointmentGroup>;
	/** Whether all rows are still where a chip has scrolled them. */
	isAtPressedGroup: () => boolean;
	onDrag: () => void;
}

function renderCard(card: CarouselCard) {
	if (card.type === "empty") return <EmptyAppointmentCard cardType={card.message} />;
	const { appointment, status, timer } = card;
	return (
		<AppointmentCard
			title={appointment.title}
			clientName={appointment.clientName}
			startTime={appointment.startAt}
			endTime={appointment.endAt}
			allDay={appointment.allDay}
			timerStartTime={timer?.startAt}
			status={status}
			onPress={() => openAppointment(card)}
		/>
	);
}

function openAppointment({ status, appointment }: Extract<CarouselCard, { type: "appointment" }>) {
	recordEvent({
		name: PRESSED_APPOINTMENT_CARD,
		customAttributes: { status },
		sendToAmplitude: false,
	});
	const { id, type, startAt, assignedTo, requestId } = appointment;
	if (type === "visit") {
		open(VISIT_VIEW_ROUTE, {
			visitId: encodedId(id),
			origin: VisitViewOrigin.TodaysAppointments,
			visitDate: startAt === undefined ? undefined : new Date(startAt * 1000).toISOString(),
			visitAssignment: assignedTo.map((person) => encodedId(person.id)),
		});
		return;
	}
	// Without the right to see requests, an assessment has no request.
	if (requestId)
		open(REQUEST_VIEW_ROUTE, { requestId, screen: RequestViewTabScreenName.RequestTab });
}

/** One member's day. */
export const EmployeeSchedule = memo(function EmployeeSchedule({
	groupedCards: { person, cards, firstIndexes },
	carouselRef,
	lastPressedGroup,
	isAtPressedGroup,
	onDrag,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { width } = useFreeSpace();
	const [initialIndex] = useState(() => firstIndexes[lastPressedGroup.current]);
	return (
		<View style={styles.row}>
			<View style={styles.name}>
				<Heading level="subHeading" variation="subdued">
					{person.id === UNASSIGNED ? formatMessage(messages.unassigned) : person.name}
				</Heading>
			</View>
			<Carousel
				ref={carouselRef}
				data={cards}
				renderItem={renderCard}
				accessibilityLabel={formatMessage(messages.employeeAppointmentListAccessibilityLabel)}
				manualCardWidth={Math.min(0.8 * width, MAX_CARD_WIDTH_PX)}
				initialScrollIndex={initialIndex}
				onDrag={onDrag}
				getIndexAfterChange={() =>
					isAtPressedGroup() ? firstIndexes[lastPressedGroup.current] : undefined
				}
			/>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	row: { paddingTop: tokens["space-base"] },
	name: { paddingHorizontal: tokens["space-base"] },
}));
