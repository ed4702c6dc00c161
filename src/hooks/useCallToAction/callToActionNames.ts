/** The service's ids of the prompts that it counts. */
export const CallToActionName = {
	BOOK_DEMO_SETUP: "book_demo_setup",
	REQUIRED_ACTION_BRISKO_PAYMENTS_SETUP: "required_action_brisko_payments_setup",
	REQUIRED_ACTION_BRISKO_PAYMENTS_REQUIREMENTS_DUE:
		"required_action_brisko_payments_requirements_due",
	BRISKO_PAYMENTS_FASTER_VALUE_CTA: "brisko_payments_faster_value_cta",
	BRISKO_PAYMENTS_EASIER_VALUE_CTA: "brisko_payments_easier_value_cta",
	BRISKO_PAYMENTS_ELEVATED_VALUE_CTA: "brisko_payments_elevated_value_cta",
	BRISKO_PAYMENTS_DISCOVER_CARD_CTA: "brisko_payments_discover_card_cta",
	BRISKO_PAYMENTS_DISCOVER_CARD_PAYMENT_COLLECTION_FLOW_CTA:
		"brisko_payments_discover_card_payment_collection_flow_cta",
	FIRST_INVOICE_CREATION_BPAY_DISCOVER_CARD_CTA: "first_invoice_creation_bpay_discover_card_cta",
	FIRST_QUOTE_CREATION_BPAY_DISCOVER_CARD_CTA: "first_quote_creation_bpay_discover_card_cta",
	POS_PAYMENTS_READY_CTA: "pos_payments_ready_cta",
	BRISKO_PAYMENTS_TIPS_PASS_MOBILE_DEVICE_TO_CUSTOMER_CTA:
		"brisko_payments_tips_pass_mobile_device_to_customer_cta",
	MOBILE_POS_APP_WELCOME_VIEW: "mobile_pos_app_welcome_view",
	APP_TO_WEB_HOME_CARD: "app_to_web_home_card",
	BRISKO_ONLINE_PROMOTION: "brisko_online_promotion",
} as const;
export type CallToActionName = (typeof CallToActionName)[keyof typeof CallToActionName];
