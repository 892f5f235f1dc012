/** What a link may say about the campaign that it belongs to. */
export const CAMPAIGN_KEYS = ['utm_term', 'utm_campaign', 'utm_source', 'utm_medium', 'utm_content'] as const;
