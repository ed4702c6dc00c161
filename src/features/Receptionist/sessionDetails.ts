import type { IntlShape, MessageDescriptor } from "react-intl";
import { AiReceptionistSessionStatusType } from "@/graphql/enums";
import type { IconName, StatusType } from "@/tessaline";
import type {
	AiReceptionistSessionQuery,
	AiReceptionistSessionsQuery,
} from "./documents/sessions.generated";
import { sharedMessages, tagMessages } from "./messages";

type Format = IntlShape["formatMessage"];
export type Session = NonNullable<AiReceptionistSessionQuery["aiReceptionistSession"]>;
type ListedSession =
	AiReceptionistSessionsQuery["aiReceptionistUsageAndActivityReport"]["nodes"][number];
type SessionOrigin = NonNullable<(Session | ListedSession)["sessionOrigin"]>;

const modalities: Record<string, { icon: IconName; label: MessageDescriptor } | undefined> = {
	Call: { icon: "headset", label: sharedMessages.modalityCall },
	Text: { icon: "sms2", label: sharedMessages.modalitySms },
	"Website chat": { icon: "sms", label: sharedMessages.modalityWebsiteChat },
};
export const getModalityIcon = (modality: string): IconName =>
	modalities[modality]?.icon ?? "phone";
export const getModalityLabel = (modality: string, format: Format): string => {
	const label = modalities[modality]?.label;
	return label ? format(label) : modality;
};

/** In the order of the filter. */
export const STATUS_FILTER_OPTIONS = [
	{ status: AiReceptionistSessionStatusType.NEEDS_ACTION, label: sharedMessages.statusNeedsAction },
	{ status: AiReceptionistSessionStatusType.FOR_REVIEW, label: sharedMessages.statusForReview },
	{ status: AiReceptionistSessionStatusType.NO_ACTION, label: sharedMessages.statusNoAction },
	{ status: AiReceptionistSessionStatusType.RESOLVED, label: sharedMessages.statusResolved },
] as const;

export const SESSION_STATUS_COLORS: Record<AiReceptionistSessionStatusType, StatusType> = {
	FOR_REVIEW: "informative",
	NEEDS_ACTION: "warning",
	NO_ACTION: "inactive",
	RESOLVED: "success",
};

/** Empty for a status that this app doesn't know. */
export function getStatusLabel(status: string, format: Format): string {
	const option = STATUS_FILTER_OPTIONS.find((one) => one.status === status);
	return option ? format(option.label) : "";
}

export const NEEDS_ACTION_TAG = "Needs action";

/** By the service's names. */
const tagLabels: Record<string, MessageDescriptor | undefined> = {
	"Appointment cancelled": tagMessages.tagAppointmentCancelled,
	"Appointment note": tagMessages.tagAppointmentNote,
	"Appointment rescheduled": tagMessages.tagAppointmentRescheduled,
	"Assessment scheduled": tagMessages.tagAssessmentScheduled,
	"Call escalated": tagMessages.tagCallEscalated,
	"General inquiry": tagMessages.tagGeneralInquiry,
	"Job scheduled": tagMessages.tagJobScheduled,
	[NEEDS_ACTION_TAG]: tagMessages.tagNeedsAction,
	"No conversation": tagMessages.tagNoConversation,
	Reengaged: tagMessages.tagReengaged,
	"Request created": tagMessages.tagRequestCreated,
	Spam: tagMessages.tagSpam,
	Test: tagMessages.tagTest,
	"Took a message": tagMessages.tagTookAMessage,
};

/** A tag that this app doesn't know keeps the service's text. */
export function getTagLabel(tag: string, format: Format): string {
	const label = tagLabels[tag];
	return label ? format(label) : tag;
}

/** The name of the client with whom the receptionist spoke. */
export function getClientName(origin: SessionOrigin, format: Format): string {
	const unknown = format(sharedMessages.unknownClient);
	if ("client" in origin) return origin.client?.name ?? unknown;
	if ("conversation" in origin) {
		const name = origin.conversation?.with?.name;
		return name && name.toLowerCase() !== "unknown" ? name : unknown;
	}
	const isChat = "message" in origin || "subject" in origin;
	return isChat ? format(sharedMessages.websiteVisitor) : unknown;
}

interface SessionContact {
	/** The client's id. */
	id?: string;
	phone?: string;
}

export function getSessionContact(session: Session | undefined): SessionContact {
	const origin = session?.sessionOrigin;
	if (!origin || !("phoneNumber" in origin)) return {};
	const client = "client" in origin ? origin.client : origin.conversation?.with;
	return { id: client?.id ?? undefined, phone: origin.phoneNumber ?? undefined };
}

/** "Dec 22" of "Dec 22, 2026, 10:14 AM". */
export const getShorthandDate = (timestamp: string): string => timestamp.split(", ")[0] ?? "";
