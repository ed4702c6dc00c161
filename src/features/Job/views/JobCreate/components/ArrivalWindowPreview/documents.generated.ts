/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ArrivalWindowSettingsEditAttributes = {
  centered?: boolean | null | undefined;
  /** For all jobs from now on; null leaves that as it is. */
  durationInMinutes?: number | null | undefined;
};

export type ClientNotificationId =
  | 'ON_MY_WAY'
  | 'VISIT_REMINDER';

export type NotificationDeliveryMethod =
  | 'EMAIL'
  | 'SMS';

export type NotificationReminderUnit =
  | 'DAY'
  | 'HOUR';

export type NotificationTemplateAttributes = {
  id: string;
  message?: string | null | undefined;
  subject?: string | null | undefined;
};

export type NotificationUpdateAttributes = {
  enabled?: boolean | null | undefined;
  /** Replaces the business's own texts. */
  templates?: Array<NotificationTemplateAttributes> | null | undefined;
};

export type ArrivalWindowSettingsEditFragment = { arrivalWindowSettings: { centered: boolean, defaultDuration: number, id: string, showOnboarding: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> };

export type ArrivalWindowsSettingsEditMutationVariables = Exact<{
  attributes: ArrivalWindowSettingsEditAttributes;
}>;


export type ArrivalWindowsSettingsEditMutation = { arrivalWindowsSettingsEdit: { arrivalWindowSettings: { centered: boolean, defaultDuration: number, id: string, showOnboarding: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type MessageTemplate_MessageTemplateEmail_Fragment = { __typename: 'MessageTemplateEmail', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, subject: { current: string, default: string }, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } };

export type MessageTemplate_MessageTemplateSms_Fragment = { __typename: 'MessageTemplateSMS', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, footerText: string | null, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } };

export type MessageTemplate_MessageTemplateSurvey_Fragment = { __typename: 'MessageTemplateSurvey', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, surveyEnabled: boolean, subject: { current: string, default: string }, message: { current: string, default: string }, survey: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } };

export type MessageTemplateFragment =
  | MessageTemplate_MessageTemplateEmail_Fragment
  | MessageTemplate_MessageTemplateSms_Fragment
  | MessageTemplate_MessageTemplateSurvey_Fragment
;

export type ClientNotificationFragment = { errors: Array<string> | null, clientNotification: { id: ClientNotificationId, enabled: boolean, featureEnabled: { enabled: boolean, toggleable: boolean } | null, templates: { nodes: Array<
        | { __typename: 'MessageTemplateEmail', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, subject: { current: string, default: string }, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
        | { __typename: 'MessageTemplateSMS', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, footerText: string | null, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
        | { __typename: 'MessageTemplateSurvey', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, surveyEnabled: boolean, subject: { current: string, default: string }, message: { current: string, default: string }, survey: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
      > }, schedules: { nodes: Array<{ id: string, enabled: boolean, deliveryMethod: NotificationDeliveryMethod, before: boolean, at: string | null, offset: { value: number, unit: NotificationReminderUnit } }> } } | null };

export type PersistArrivalWindowOnboardingSettingsMutationVariables = Exact<{
  communicationsAttributes: NotificationUpdateAttributes;
  arrivalWindowsSettingsAttributes: ArrivalWindowSettingsEditAttributes;
}>;


export type PersistArrivalWindowOnboardingSettingsMutation = { updateNotification: { errors: Array<string> | null, clientNotification: { id: ClientNotificationId, enabled: boolean, featureEnabled: { enabled: boolean, toggleable: boolean } | null, templates: { nodes: Array<
          | { __typename: 'MessageTemplateEmail', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, subject: { current: string, default: string }, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
          | { __typename: 'MessageTemplateSMS', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, footerText: string | null, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
          | { __typename: 'MessageTemplateSurvey', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, surveyEnabled: boolean, subject: { current: string, default: string }, message: { current: string, default: string }, survey: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
        > }, schedules: { nodes: Array<{ id: string, enabled: boolean, deliveryMethod: NotificationDeliveryMethod, before: boolean, at: string | null, offset: { value: number, unit: NotificationReminderUnit } }> } } | null }, arrivalWindowsSettingsEdit: { arrivalWindowSettings: { centered: boolean, defaultDuration: number, id: string, showOnboarding: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type PersistAndBackfillArrivalWindowOnboardingSettingsMutationVariables = Exact<{
  communicationsAttributes: NotificationUpdateAttributes;
  arrivalWindowsSettingsAttributes: ArrivalWindowSettingsEditAttributes;
}>;


export type PersistAndBackfillArrivalWindowOnboardingSettingsMutation = { updateNotification: { errors: Array<string> | null, clientNotification: { id: ClientNotificationId, enabled: boolean, featureEnabled: { enabled: boolean, toggleable: boolean } | null, templates: { nodes: Array<
          | { __typename: 'MessageTemplateEmail', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, subject: { current: string, default: string }, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
          | { __typename: 'MessageTemplateSMS', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, footerText: string | null, message: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
          | { __typename: 'MessageTemplateSurvey', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, surveyEnabled: boolean, subject: { current: string, default: string }, message: { current: string, default: string }, survey: { current: string, default: string }, variables: { nodes: Array<{ label: string, variables: { nodes: Array<{ name: string, label: string, sample: string | null }> } }> } }
        > }, schedules: { nodes: Array<{ id: string, enabled: boolean, deliveryMethod: NotificationDeliveryMethod, before: boolean, at: string | null, offset: { value: number, unit: NotificationReminderUnit } }> } } | null }, arrivalWindowsSettingsEdit: { arrivalWindowSettings: { centered: boolean, defaultDuration: number, id: string, showOnboarding: boolean } | null, userErrors: Array<{ path: Array<string>, message: string }> }, jobsBackfillArrivalWindows: { userErrors: Array<{ message: string }> } };

export type VisitReminderTemplatesQueryVariables = Exact<{ [key: string]: never; }>;


export type VisitReminderTemplatesQuery = { clientNotification: { id: ClientNotificationId, templates: { nodes: Array<
        | { __typename: 'MessageTemplateEmail', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, message: { current: string, default: string }, variables: { nodes: Array<{ variables: { nodes: Array<{ sample: string | null, name: string }> } }> } }
        | { __typename: 'MessageTemplateSMS', id: string, name: string, deliveryMethod: NotificationDeliveryMethod, message: { current: string, default: string } }
        | { __typename: 'MessageTemplateSurvey' }
      > }, schedules: { nodes: Array<{ deliveryMethod: NotificationDeliveryMethod, before: boolean, at: string | null, enabled: boolean, id: string, offset: { value: number, unit: NotificationReminderUnit } }> } } | null };

export type ArrivalWindowsSettingsEditDocument = TypedDocumentNode<ArrivalWindowsSettingsEditMutation, ArrivalWindowsSettingsEditMutationVariables>;
export type PersistArrivalWindowOnboardingSettingsDocument = TypedDocumentNode<PersistArrivalWindowOnboardingSettingsMutation, PersistArrivalWindowOnboardingSettingsMutationVariables>;
export type PersistAndBackfillArrivalWindowOnboardingSettingsDocument = TypedDocumentNode<PersistAndBackfillArrivalWindowOnboardingSettingsMutation, PersistAndBackfillArrivalWindowOnboardingSettingsMutationVariables>;
export type VisitReminderTemplatesDocument = TypedDocumentNode<VisitReminderTemplatesQuery, VisitReminderTemplatesQueryVariables>;