import { gql } from "@apollo/client";
import type {
	ArrivalWindowsSettingsEditDocument,
	PersistAndBackfillArrivalWindowOnboardingSettingsDocument,
	PersistArrivalWindowOnboardingSettingsDocument,
	VisitReminderTemplatesDocument,
} from "./documents.generated";

const ArrivalWindowSettingsEdit = gql`
	fragment arrivalWindowSettingsEdit on ArrivalWindowsSettingsEditPayload {
		arrivalWindowSettings {
			centered
			defaultDuration
			id
			showOnboarding
		}
		userErrors {
			path
			message
		}
	}
`;

/** Saves the default length and position of arrival windows. */
export const UPDATE_ARRIVAL_WINDOW_DURATION: ArrivalWindowsSettingsEditDocument = gql`
	mutation arrivalWindowsSettingsEdit($attributes: ArrivalWindowSettingsEditAttributes!) {
		arrivalWindowsSettingsEdit(attributes: $attributes) {
			...arrivalWindowSettingsEdit
		}
	}
	${ArrivalWindowSettingsEdit}
`;

const MessageTemplate = gql`
	fragment messageTemplate on MessageTemplate {
		__typename
		... on MessageTemplateSMS {
			id
			name
			deliveryMethod
			message {
				current
				default
			}
			variables {
				nodes {
					label
					variables {
						nodes {
							name
							label
							sample
						}
					}
				}
			}
			footerText
		}
		... on MessageTemplateEmail {
			id
			name
			deliveryMethod
			subject {
				current
				default
			}
			message {
				current
				default
			}
			variables {
				nodes {
					label
					variables {
						nodes {
							name
							label
							sample
						}
					}
				}
			}
		}
		... on MessageTemplateSurvey {
			id
			name
			deliveryMethod
			surveyEnabled
			subject {
				current
				default
			}
			message {
				current
				default
			}
			survey {
				current
				default
			}
			variables {
				nodes {
					label
					variables {
						nodes {
							name
							label
							sample
						}
					}
				}
			}
		}
	}
`;

const ClientNotification = gql`
	fragment clientNotification on UpdateNotificationPayload {
		clientNotification {
			id
			enabled
			featureEnabled {
				enabled
				toggleable
			}
			templates {
				nodes {
					...messageTemplate
				}
			}
			schedules(first: 2) {
				nodes {
					id
					enabled
					deliveryMethod
					before
					offset {
						value
						unit
					}
					at
				}
			}
		}
		errors
	}
	${MessageTemplate}
`;

/** Enables the reminders of visits, and saves the position of arrival windows. */
export const PERSIST_ARRIVAL_WINDOW_ONBOARDING_SETTINGS: PersistArrivalWindowOnboardingSettingsDocument = gql`
	mutation PersistArrivalWindowOnboardingSettings(
		$communicationsAttributes: NotificationUpdateAttributes!
		$arrivalWindowsSettingsAttributes: ArrivalWindowSettingsEditAttributes!
	) {
		updateNotification(id: VISIT_REMINDER, attributes: $communicationsAttributes) {
			...clientNotification
		}
		arrivalWindowsSettingsEdit(attributes: $arrivalWindowsSettingsAttributes) {
			...arrivalWindowSettingsEdit
		}
	}
	${ClientNotification}
	${ArrivalWindowSettingsEdit}
`;

/** The same, and gives existing jobs an arrival window too. */
export const PERSIST_AND_BACKFILL_ARRIVAL_WINDOW_ONBOARDING_SETTINGS: PersistAndBackfillArrivalWindowOnboardingSettingsDocument = gql`
	mutation PersistAndBackfillArrivalWindowOnboardingSettings(
		$communicationsAttributes: NotificationUpdateAttributes!
		$arrivalWindowsSettingsAttributes: ArrivalWindowSettingsEditAttributes!
	) {
		updateNotification(id: VISIT_REMINDER, attributes: $communicationsAttributes) {
			...clientNotification
		}
		arrivalWindowsSettingsEdit(attributes: $arrivalWindowsSettingsAttributes) {
			...arrivalWindowSettingsEdit
		}
		jobsBackfillArrivalWindows {
			userErrors {
				message
			}
		}
	}
	${ClientNotification}
	${ArrivalWindowSettingsEdit}
`;

export const VISIT_REMINDER_TEMPLATES: VisitReminderTemplatesDocument = gql`
	query visitReminderTemplates {
		clientNotification(id: VISIT_REMINDER) {
			id
			templates {
				nodes {
					__typename
					... on MessageTemplateEmail {
						id
						name
						message {
							current
							default
						}
						deliveryMethod
						variables {
							nodes {
								variables {
									nodes {
										sample
										name
									}
								}
							}
						}
					}
					... on MessageTemplateSMS {
						id
						name
						message {
							current
							default
						}
						deliveryMethod
					}
				}
			}
			schedules {
				nodes {
					deliveryMethod
					before
					at
					enabled
					offset {
						value
						unit
					}
					id
				}
			}
		}
	}
`;
