/** The service's enum values. Compare with a member, never with a string. */

type ValueOf<Enum> = Enum[keyof Enum];

export const AcceptedVia = {
	EMAIL: "EMAIL",
	SMS: "SMS",
} as const;
export type AcceptedVia = ValueOf<typeof AcceptedVia>;

export const AiAssistantActionIntent = {
	TRANSFER_TO_SUPPORT: "TRANSFER_TO_SUPPORT",
	LIVE_HELP_DIALOG: "LIVE_HELP_DIALOG",
	SHOW_SUPPORT_PILLS: "SHOW_SUPPORT_PILLS",
	SHOW_SUPPORT_ESCALATION: "SHOW_SUPPORT_ESCALATION",
} as const;

export const AiAssistantConversationIntent = {
	BUSINESS_COACHING: "BUSINESS_COACHING",
	PRODUCT_SUPPORT: "PRODUCT_SUPPORT",
} as const;
export type AiAssistantConversationIntent = ValueOf<typeof AiAssistantConversationIntent>;

export const AiAssistantFeedbackSentiment = {
	HELPFUL: "HELPFUL",
	NOT_HELPFUL: "NOT_HELPFUL",
} as const;
export type AiAssistantFeedbackSentiment = ValueOf<typeof AiAssistantFeedbackSentiment>;

export const AiAssistantTextReviseContentType = {
	PLAIN_TEXT: "PLAIN_TEXT",
} as const;
export type AiAssistantTextReviseContentType = ValueOf<typeof AiAssistantTextReviseContentType>;

export const AiAssistantTextReviseOperation = {
	CHEERFUL: "CHEERFUL",
	CASUAL: "CASUAL",
	PROFESSIONAL: "PROFESSIONAL",
	SHORTEN: "SHORTEN",
} as const;
export type AiAssistantTextReviseOperation = ValueOf<typeof AiAssistantTextReviseOperation>;

export const AiAssistantUnifiedConversationOutputFormat = {
	VOICE: "VOICE",
	TEXT: "TEXT",
} as const;
export type AiAssistantUnifiedConversationOutputFormat = ValueOf<
	typeof AiAssistantUnifiedConversationOutputFormat
>;

export const AiAssistantUnifiedConversationSource = {
	TEXT: "TEXT",
	VOICE: "VOICE",
} as const;
export type AiAssistantUnifiedConversationSource = ValueOf<
	typeof AiAssistantUnifiedConversationSource
>;

export const AiReceptionistSessionStatusType = {
	NEEDS_ACTION: "NEEDS_ACTION",
	FOR_REVIEW: "FOR_REVIEW",
	NO_ACTION: "NO_ACTION",
	RESOLVED: "RESOLVED",
} as const;
export type AiReceptionistSessionStatusType = ValueOf<typeof AiReceptionistSessionStatusType>;

export const BillingFrequencyEnum = {
	NEVER: "NEVER",
	ON_COMPLETION: "ON_COMPLETION",
	PERIODIC: "PERIODIC",
	PER_VISIT: "PER_VISIT",
} as const;
export type BillingFrequencyEnum = ValueOf<typeof BillingFrequencyEnum>;

export const BillingStrategy = {
	FIXED_PRICE: "FIXED_PRICE",
	VISIT_BASED: "VISIT_BASED",
} as const;
export type BillingStrategy = ValueOf<typeof BillingStrategy>;

export const BriskoPaymentTransactionStatus = {
	SUCCEEDED: "SUCCEEDED",
	PENDING: "PENDING",
	FAILED: "FAILED",
	REFUNDED: "REFUNDED",
	PARTIALLY_REFUNDED: "PARTIALLY_REFUNDED",
	IN_DISPUTE: "IN_DISPUTE",
	DISPUTED: "DISPUTED",
} as const;
export type BriskoPaymentTransactionStatus = ValueOf<typeof BriskoPaymentTransactionStatus>;

export const BriskoPaymentsDefaultPaymentPreference = {
	ACH_AND_CREDIT_CARD: "ACH_AND_CREDIT_CARD",
	CREDIT_CARD: "CREDIT_CARD",
	ACH: "ACH",
} as const;
export type BriskoPaymentsDefaultPaymentPreference = ValueOf<
	typeof BriskoPaymentsDefaultPaymentPreference
>;

export const BriskoPaymentsLimitsChangeRequestLimits = {
	ACH: "ACH",
} as const;

export const BriskoPaymentsLimitsChangeRequestStatus = {
	PENDING: "PENDING",
	APPROVED: "APPROVED",
	DECLINED: "DECLINED",
} as const;

export const BriskoPaymentsSettingsName = {
	PAYMENT_NOTIFICATION: "PAYMENT_NOTIFICATION",
	AUTO_SEND_EMAIL_RECEIPT: "AUTO_SEND_EMAIL_RECEIPT",
	PAY_QUOTE_DEPOSITS: "PAY_QUOTE_DEPOSITS",
	PAY_INVOICES: "PAY_INVOICES",
	MANDATORY_PAYMENT_METHOD_ON_FILE: "MANDATORY_PAYMENT_METHOD_ON_FILE",
	ALLOW_TIPS: "ALLOW_TIPS",
	AMERICAN_EXPRESS_PAYMENTS: "AMERICAN_EXPRESS_PAYMENTS",
	ALLOW_ACH_PAYMENTS: "ALLOW_ACH_PAYMENTS",
	MANDATORY_CARD_ON_FILE: "MANDATORY_CARD_ON_FILE",
} as const;
export type BriskoPaymentsSettingsName = ValueOf<typeof BriskoPaymentsSettingsName>;

export const CardStatus = {
	ACTIVE: "ACTIVE",
	INACTIVE: "INACTIVE",
	SENT: "SENT",
	FROZEN: "FROZEN",
	LOCKED: "LOCKED",
	CANCELED: "CANCELED",
} as const;
export type CardStatus = ValueOf<typeof CardStatus>;

export const ClientNotificationId = {
	ON_MY_WAY: "ON_MY_WAY",
} as const;
export type ClientNotificationId = ValueOf<typeof ClientNotificationId>;

export const ClientTrackingOrigin = {
	INVOICE_PREFILL: "INVOICE_PREFILL",
	JOB_PREFILL_MOBILE: "JOB_PREFILL_MOBILE",
	QUOTE_PREFILL_MOBILE: "QUOTE_PREFILL_MOBILE",
} as const;
export type ClientTrackingOrigin = ValueOf<typeof ClientTrackingOrigin>;

export const CostModifierTypeEnum = {
	PERCENT: "Percent",
	UNIT: "Unit",
} as const;
export type CostModifierTypeEnum = ValueOf<typeof CostModifierTypeEnum>;

export const CustomFieldAppliesTo = {
	ALL_PROPERTIES: "ALL_PROPERTIES",
	ALL_CLIENTS: "ALL_CLIENTS",
	ALL_JOBS: "ALL_JOBS",
	ALL_QUOTES: "ALL_QUOTES",
	ALL_INVOICES: "ALL_INVOICES",
} as const;
export type CustomFieldAppliesTo = ValueOf<typeof CustomFieldAppliesTo>;

export const DevicePlatform = {
	IOS: "IOS",
	ANDROID: "ANDROID",
} as const;
export type DevicePlatform = ValueOf<typeof DevicePlatform>;

export const DirectUploadDestinations = {
	GENERAL_UPLOADS: "GENERAL_UPLOADS",
} as const;
export type DirectUploadDestinations = ValueOf<typeof DirectUploadDestinations>;

export const DurationUnit = {
	DAYS: "DAYS",
	WEEKS: "WEEKS",
	MONTHS: "MONTHS",
	YEARS: "YEARS",
} as const;

export const EmailTypes = {
	ASSESSMENT_BOOKED: "ASSESSMENT_BOOKED",
	BALANCE_ADJUSTMENT_RECEIPT_SENT: "BALANCE_ADJUSTMENT_RECEIPT_SENT",
	CLIENT: "CLIENT",
	INVOICE_SENT: "INVOICE_SENT",
	JOB_BOOKING_CONFIRMATION: "JOB_BOOKING_CONFIRMATION",
	JOB_FORM_SENT: "JOB_FORM_SENT",
	QUOTE_SENT: "QUOTE_SENT",
} as const;
export type EmailTypes = ValueOf<typeof EmailTypes>;

export const FeatureHighlightEmail = {
	DESKTOP: "DESKTOP",
} as const;

export const GlobalMessageTypeEnum = {
	NOTICE: "NOTICE",
	WARNING: "WARNING",
	ERROR: "ERROR",
} as const;

export const IncomeAdjustmentType = {
	REFUND: "REFUND",
} as const;

export const IncompleteVisitDecisionEnum = {
	DESTROY_ALL: "DESTROY_ALL",
	COMPLETE_PAST_DESTROY_FUTURE: "COMPLETE_PAST_DESTROY_FUTURE",
} as const;
export type IncompleteVisitDecisionEnum = ValueOf<typeof IncompleteVisitDecisionEnum>;

export const Industry = {
	ARBORIST_TREE_CARE: "ARBORIST_TREE_CARE",
	CONSTRUCTION_CONTRACTING: "CONSTRUCTION_CONTRACTING",
	ELECTRICAL_CONTRACTOR: "ELECTRICAL_CONTRACTOR",
	FLOORING_SERVICE: "FLOORING_SERVICE",
	HVAC: "HVAC",
	HANDYMAN: "HANDYMAN",
	LANDSCAPING_CONTRACTOR: "LANDSCAPING_CONTRACTOR",
	PAINTING: "PAINTING",
	PRESSURE_WASHING_SERVICE: "PRESSURE_WASHING_SERVICE",
	RENOVATIONS: "RENOVATIONS",
	ROOFING_SERVICE: "ROOFING_SERVICE",
	OTHER: "OTHER",
	APPLIANCE_REPAIR: "APPLIANCE_REPAIR",
	BIN_CLEANING: "BIN_CLEANING",
	CARPET_CLEANING: "CARPET_CLEANING",
	COMMERCIAL_CLEANING: "COMMERCIAL_CLEANING",
	COMPUTERS_IT: "COMPUTERS_IT",
	HOME_THEATER: "HOME_THEATER",
	JUNK_REMOVAL: "JUNK_REMOVAL",
	LAWN_CARE_LAWN_MAINTENANCE: "LAWN_CARE_LAWN_MAINTENANCE",
	LOCKSMITH: "LOCKSMITH",
	MECHANICAL_SERVICE: "MECHANICAL_SERVICE",
	PEST_CONTROL: "PEST_CONTROL",
	PLUMBING: "PLUMBING",
	POOL_AND_SPA_SERVICE: "POOL_AND_SPA_SERVICE",
	RESIDENTIAL_CLEANING: "RESIDENTIAL_CLEANING",
	SECURITY_AND_ALARM: "SECURITY_AND_ALARM",
	SNOW_REMOVAL: "SNOW_REMOVAL",
	WINDOW_WASHING: "WINDOW_WASHING",
} as const;
export type Industry = ValueOf<typeof Industry>;

export const Interaction = {
	CHATBOT: "CHATBOT",
	INSIGHT_WIDGET: "INSIGHT_WIDGET",
} as const;

export const IntercomConversationRoute = {
	SUPPORT: "SUPPORT",
} as const;
export type IntercomConversationRoute = ValueOf<typeof IntercomConversationRoute>;

export const InvoiceOrQuote = {
	QUOTE: "QUOTE",
	INVOICE: "INVOICE",
	INVOICE_AND_QUOTE: "INVOICE_AND_QUOTE",
} as const;
export type InvoiceOrQuote = ValueOf<typeof InvoiceOrQuote>;

export const InvoiceOrigin = {
	JOB_CLOSE_MOBILE: "JOB_CLOSE_MOBILE",
	MODULAR_ONBOARDING_MOBILE: "MODULAR_ONBOARDING_MOBILE",
	NEW_MOBILE: "NEW_MOBILE",
	VISIT_CLOSE_MOBILE: "VISIT_CLOSE_MOBILE",
} as const;
export type InvoiceOrigin = ValueOf<typeof InvoiceOrigin>;

export const InvoiceStatusTypeEnum = {
	AWAITING_PAYMENT: "AWAITING_PAYMENT",
	BAD_DEBT: "BAD_DEBT",
	DRAFT: "DRAFT",
	PAID: "PAID",
	PAST_DUE: "PAST_DUE",
	SENT_NOT_DUE: "SENT_NOT_DUE",
} as const;
export type InvoiceStatusTypeEnum = ValueOf<typeof InvoiceStatusTypeEnum>;

export const JobStatusTypeEnum = {
	ACTIVE: "active",
	ACTION_REQUIRED: "action_required",
	TODAY: "today",
	ARCHIVED: "archived",
	LATE: "late",
	REQUIRES_INVOICING: "requires_invoicing",
	UNSCHEDULED: "unscheduled",
	UPCOMING: "upcoming",
} as const;
export type JobStatusTypeEnum = ValueOf<typeof JobStatusTypeEnum>;

export const LocationTimersMode = {
	AUTOMATED: "AUTOMATED",
	REMINDER: "REMINDER",
} as const;
export type LocationTimersMode = ValueOf<typeof LocationTimersMode>;

export const Network = {
	ACH: "ACH",
	US_DOMESTIC_WIRE: "US_DOMESTIC_WIRE",
} as const;
export type Network = ValueOf<typeof Network>;

export const NotificationDeliveryMethod = {
	EMAIL: "EMAIL",
} as const;

export const NotificationReminderUnit = {
	DAY: "DAY",
	HOUR: "HOUR",
} as const;

export const OfflinePaymentOrigin = {
	API_ORIGIN: "API_ORIGIN",
	UNKNOWN_ORIGIN: "UNKNOWN_ORIGIN",
} as const;

export const PaymentOrigin = {
	API_ORIGIN: "API_ORIGIN",
	CLIENT_ONLINE_ORIGIN: "CLIENT_ONLINE_ORIGIN",
	EMPLOYEE_ONLINE_ORIGIN: "EMPLOYEE_ONLINE_ORIGIN",
	EWALLET_ORIGIN: "EWALLET_ORIGIN",
	MOBILE_ORIGIN: "MOBILE_ORIGIN",
	SWIPE_ORIGIN: "SWIPE_ORIGIN",
	SYSTEM_GENERATED: "SYSTEM_GENERATED",
	TERMINAL_ORIGIN: "TERMINAL_ORIGIN",
} as const;
export type PaymentOrigin = ValueOf<typeof PaymentOrigin>;

export const PaymentRecordAdjustmentType = {
	REFUND: "REFUND",
	DEPOSIT: "DEPOSIT",
	PAYMENT: "PAYMENT",
} as const;
export type PaymentRecordAdjustmentType = ValueOf<typeof PaymentRecordAdjustmentType>;

export const PaymentType = {
	BRISKO_PAYMENTS: "BRISKO_PAYMENTS",
	CASH: "CASH",
	CHEQUE: "CHEQUE",
	BANK_TRANSFER: "BANK_TRANSFER",
	MONEY_ORDER: "MONEY_ORDER",
	EPAYMENT: "EPAYMENT",
	CREDIT_CARD: "CREDIT_CARD",
	ACH_BANK_PAYMENT: "ACH_BANK_PAYMENT",
	E_TRANSFER: "E_TRANSFER",
	VENMO: "VENMO",
	PAYPAL: "PAYPAL",
	ZELLE: "ZELLE",
	CASH_APP: "CASH_APP",
	CONSUMER_FINANCING: "CONSUMER_FINANCING",
} as const;
export type PaymentType = ValueOf<typeof PaymentType>;

export const PayoutStatus = {
	IN_TRANSIT: "IN_TRANSIT",
	PAID: "PAID",
	CANCELED: "CANCELED",
	FAILED: "FAILED",
	PENDING: "PENDING",
} as const;

export const PermissionLevelEnum = {
	L00_NONE: "L00_NONE",
	L10_READ: "L10_READ",
	L15_CREATE: "L15_CREATE",
	L20_WRITE: "L20_WRITE",
	L60_MANAGE: "L60_MANAGE",
	L80_DELETE: "L80_DELETE",
} as const;
export type PermissionLevelEnum = ValueOf<typeof PermissionLevelEnum>;

export const ProductsAndServicesCategory = {
	SERVICE: "SERVICE",
	PRODUCT: "PRODUCT",
} as const;
export type ProductsAndServicesCategory = ValueOf<typeof ProductsAndServicesCategory>;

export const QuoteStatusTypeEnum = {
	DRAFT: "DRAFT",
	ARCHIVED: "ARCHIVED",
	APPROVED: "APPROVED",
	AWAITING_RESPONSE: "AWAITING_RESPONSE",
	CHANGES_REQUESTED: "CHANGES_REQUESTED",
	CONVERTED: "CONVERTED",
} as const;
export type QuoteStatusTypeEnum = ValueOf<typeof QuoteStatusTypeEnum>;

export const RequestSource = {
	INTERNAL: "INTERNAL",
} as const;

export const RequestStatusTypeEnum = {
	TODAY: "TODAY",
	ARCHIVED: "ARCHIVED",
	CONVERTED: "CONVERTED",
	NEW: "NEW",
	ASSESSMENT_COMPLETED: "ASSESSMENT_COMPLETED",
	COMPLETED: "COMPLETED",
	UPCOMING: "UPCOMING",
	OVERDUE: "OVERDUE",
	UNSCHEDULED: "UNSCHEDULED",
} as const;
export type RequestStatusTypeEnum = ValueOf<typeof RequestStatusTypeEnum>;

export const RequestTrigger = {
	JOB: "JOB",
	INVOICE: "INVOICE",
} as const;
export type RequestTrigger = ValueOf<typeof RequestTrigger>;

export const SearchResultSearchableTypesEnum = {
	CLIENT: "CLIENT",
	INVOICE: "INVOICE",
	JOB: "JOB",
	PROPERTY: "PROPERTY",
	QUOTE: "QUOTE",
	REQUEST: "REQUEST",
} as const;
export type SearchResultSearchableTypesEnum = ValueOf<typeof SearchResultSearchableTypesEnum>;

export const SessionRiskEventName = {
	BRISKO_PAYMENTS_ONBOARDED: "BRISKO_PAYMENTS_ONBOARDED",
	LOGOUT: "LOGOUT",
} as const;
export type SessionRiskEventName = ValueOf<typeof SessionRiskEventName>;

export const SmsMessageTemplate = {
	QUOTE_SENT: "QUOTE_SENT",
	INVOICE_SENT: "INVOICE_SENT",
	JOB_BOOKING_CONFIRMATION: "JOB_BOOKING_CONFIRMATION",
	ASSESSMENT_BOOKED: "ASSESSMENT_BOOKED",
} as const;
export type SmsMessageTemplate = ValueOf<typeof SmsMessageTemplate>;

export const SortDirectionEnum = {
	ASCENDING: "ASCENDING",
	DESCENDING: "DESCENDING",
} as const;

export const SubmissionSourceType = {
	EXTERNAL_REQUEST: "EXTERNAL_REQUEST",
} as const;

export const TaxCalculationMethodType = {
	EXCLUSIVE: "EXCLUSIVE",
	INCLUSIVE: "INCLUSIVE",
} as const;
export type TaxCalculationMethodType = ValueOf<typeof TaxCalculationMethodType>;

export const TerminalReader = {
	TAP_TO_PAY: "TAP_TO_PAY",
} as const;

export const TimeSheetWaypointAction = {
	START_TIMER: "START_TIMER",
	STOP_TIMER: "STOP_TIMER",
	CLOCK_IN: "CLOCK_IN",
	CLOCK_OUT: "CLOCK_OUT",
} as const;
export type TimeSheetWaypointAction = ValueOf<typeof TimeSheetWaypointAction>;

export const TimesheetErrors = {
	TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS: "TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS",
} as const;

export const TransactionSortKey = {
	TRANSACTION_STATUS: "TRANSACTION_STATUS",
	TRANSACTION_STATUS_UPDATED_AT: "TRANSACTION_STATUS_UPDATED_AT",
} as const;

export const TwoFactorAuthenticationMutationErrorCode = {
	CODE_EXPIRED: "CODE_EXPIRED",
	INVALID_CODE: "INVALID_CODE",
	VERIFY_LIMIT_REACHED: "VERIFY_LIMIT_REACHED",
} as const;

export const UploadDestinationsEnum = {
	UPLOADS: "UPLOADS",
	FILE_ATTACHMENTS: "FILE_ATTACHMENTS",
} as const;
export type UploadDestinationsEnum = ValueOf<typeof UploadDestinationsEnum>;

export const UserPermissionPreset = {
	ADMIN: "ADMIN",
	CUSTOM: "CUSTOM",
	DISPATCHER: "DISPATCHER",
	LIMITED_WORKER: "LIMITED_WORKER",
	STANDARD_WORKER: "STANDARD_WORKER",
	MANAGER: "MANAGER",
} as const;
export type UserPermissionPreset = ValueOf<typeof UserPermissionPreset>;

export const VaultOrigin = {
	API_ORIGIN: "API_ORIGIN",
} as const;
export type VaultOrigin = ValueOf<typeof VaultOrigin>;

export const VisitCreateOriginEnum = {
	VISIT_LIST: "Visit List",
	VISIT_VIEW: "Visit View",
	VISITS_CARD: "Visits Card",
} as const;
export type VisitCreateOriginEnum = ValueOf<typeof VisitCreateOriginEnum>;

export const VisitActionUponComplete = {
	CLOSE_JOB: "CLOSE_JOB",
	LEAVE_JOB_OPEN: "LEAVE_JOB_OPEN",
	CLOSE_JOB_INVOICE_NOW: "CLOSE_JOB_INVOICE_NOW",
	CLOSE_JOB_INVOICE_LATER: "CLOSE_JOB_INVOICE_LATER",
	INVOICE_NOW: "INVOICE_NOW",
	INVOICE_LATER: "INVOICE_LATER",
} as const;
export type VisitActionUponComplete = ValueOf<typeof VisitActionUponComplete>;

export const VisitLineItemQuantityFilter = {
	ALL: "ALL",
	ONLY_NON_ZERO: "ONLY_NON_ZERO",
} as const;
export type VisitLineItemQuantityFilter = ValueOf<typeof VisitLineItemQuantityFilter>;

export const VisitStatusTypeEnum = {
	ACTIVE: "ACTIVE",
	TODAY: "TODAY",
	LATE: "LATE",
	UNSCHEDULED: "UNSCHEDULED",
	UPCOMING: "UPCOMING",
	COMPLETED: "COMPLETED",
} as const;
export type VisitStatusTypeEnum = ValueOf<typeof VisitStatusTypeEnum>;

export const WorkItemCategoryTypeEnum = {
	SERVICE: "SERVICE",
} as const;

export const WorkObjectSendMessageType = {
	ASSESSMENT_BOOKED: "ASSESSMENT_BOOKED",
	INVOICE_SENT: "INVOICE_SENT",
	JOB_BOOKING_CONFIRMATION: "JOB_BOOKING_CONFIRMATION",
	QUOTE_SENT: "QUOTE_SENT",
} as const;
export type WorkObjectSendMessageType = ValueOf<typeof WorkObjectSendMessageType>;

export const WorkObject = {
	INVOICE: "INVOICE",
	JOB: "JOB",
	QUOTE: "QUOTE",
	REQUEST: "REQUEST",
} as const;
export type WorkObject = ValueOf<typeof WorkObject>;
