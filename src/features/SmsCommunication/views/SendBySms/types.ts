import type {
	FetchClientPhonesQuery,
	GetSmsTemplateQuery,
} from "../../hooks/sendDocuments.generated";

export type ClientPhone = NonNullable<FetchClientPhonesQuery["client"]>["phones"][number];

export type SmsTemplate = NonNullable<GetSmsTemplateQuery["commsSmsTemplates"]>;
