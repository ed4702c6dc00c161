/**
 * Maps the name of each GraphQL interface or union to the object types that can stand behind it,
 * in the form of the `possibleTypes` option of Apollo's `InMemoryCache`. With it, the cache can
 * match fragments on abstract types: a record whose `__typename` is `JobNote` matches a fragment
 * on `NoteInterface`, because `JobNote` is in that list. If a type is missing from its list, the
 * cache can't know that such a fragment applies to it. One object type may belong to several
 * lists, as `Client` does to `NoteAuthor` and `SearchResult`. Keys are plain strings, so the
 * compiler doesn't notice a misspelled or outdated name.
 */
export const possibleTypes: Record<string, string[]> = {
	"ActivityFeedMetadata": [
		"ActivityFeedCompletedVisitMetadata"
	],
	"AiAssistantExplanation": [
		"AiAssistantQuestionInterpretation"
	],
	"AiAssistantMessageContent": [
		"AiAssistantLoadResponse",
		"AiAssistantPartialResponse",
		"AiAssistantPromptRequest",
		"AiAssistantPromptResponse",
		"AiAssistantTextMessage",
		"AiAssistantTextReviseExchange"
	],
	"AiAssistantUnifiedConversationMessage": [
		"AiAssistantUnifiedConversationRequest",
		"AiAssistantUnifiedConversationResponse",
		"AiAssistantUnifiedConversationToolCallRequest",
		"AiAssistantUnifiedConversationToolCallResponse"
	],
	"AiAssistantUpdate": [
		"AiAssistantError",
		"AiAssistantPlan",
		"AiAssistantResult"
	],
	"AiAssistantVisual": [
		"AiAssistantImage",
		"AiAssistantVideo"
	],
	"AiReceptionistResourceObject": [
		"Job",
		"Request",
		"Task"
	],
	"AiReceptionistSessionOrigin": [
		"AiReceptionistCallLog",
		"AiReceptionistInboundSms",
		"AiReceptionistWebsiteChat"
	],
	"AttributionSource": [
		"Application",
		"Client",
		"CustomLeadSource"
	],
	"ClientPaymentMethod": [
		"BankAccountPaymentMethod",
		"CreditCardPaymentMethod"
	],
	"CustomFieldConfiguration": [
		"CustomFieldConfigurationArea",
		"CustomFieldConfigurationDropdown",
		"CustomFieldConfigurationLink",
		"CustomFieldConfigurationNumeric",
		"CustomFieldConfigurationText",
		"CustomFieldConfigurationTrueFalse"
	],
	"CustomFieldInterface": [
		"CustomFieldArea",
		"CustomFieldDropdown",
		"CustomFieldLink",
		"CustomFieldNumeric",
		"CustomFieldText",
		"CustomFieldTrueFalse"
	],
	"DetailedTransaction": [
		"DebitReversal",
		"IssuingAuthorization",
		"OutboundPayment",
		"OutboundTransfer",
		"ReceivedCredit",
		"ReceivedDebit"
	],
	"FormQuestionInterface": [
		"FormAttachmentsInput",
		"FormAutocompleteInput",
		"FormDateInput",
		"FormMultipleChoice",
		"FormNumber",
		"FormSignatureInput",
		"FormTextInput"
	],
	"LineItemInterface": [
		"InvoiceLineItem",
		"JobLineItem",
		"QuoteLineItem",
		"RequestLineItem"
	],
	"MessageContact": [
		"AiReceptionist",
		"Client",
		"User"
	],
	"MessageInterface": [
		"EmailMessage",
		"TextMessage"
	],
	"MessageTemplate": [
		"MessageTemplateEmail",
		"MessageTemplateSMS",
		"MessageTemplateSurvey"
	],
	"NoteAuthor": [
		"Application",
		"Client",
		"User"
	],
	"NoteFileInterface": [
		"NoteFile"
	],
	"NoteInterface": [
		"ClientNote",
		"InvoiceNote",
		"JobNote",
		"QuoteNote",
		"RequestNote"
	],
	"PaymentRecordInterface": [
		"AchBankPaymentPaymentRecord",
		"BankTransferPaymentRecord",
		"BriskoPaymentsACHPaymentRecord",
		"BriskoPaymentsCreditCardPaymentRecord",
		"BriskoPaymentsRefundPaymentRecord",
		"CashAppPaymentRecord",
		"CheckPaymentRecord",
		"CreditCardPaymentRecord",
		"ETransferPaymentRecord",
		"OtherPaymentRecord",
		"PaymentRecord",
		"PaypalPaymentRecord",
		"VenmoPaymentRecord",
		"ZellePaymentRecord"
	],
	"RecentlyUpdated": [
		"Client",
		"Invoice",
		"Job",
		"Quote",
		"Request"
	],
	"ReferralReward": [
		"CreditsReferralReward",
		"GiftCardReferralReward"
	],
	"ScheduledItemInterface": [
		"Assessment",
		"Event",
		"Task",
		"Visit"
	],
	"SearchResult": [
		"Client",
		"Invoice",
		"Job",
		"Property",
		"Quote",
		"Request"
	],
	"UploadAuthorizationInterface": [
		"UploadAuthorization"
	],
	"WorkObjectUnion": [
		"Invoice",
		"Job",
		"Quote",
		"Request"
	]
};
