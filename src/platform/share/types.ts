interface SharedContent {
  title: string;
  message: string;
  url?: string;
  subject?: string;
}

interface ShareOutcome {
  shared: boolean;
  /** Where the content went, when the system tells. */
  activityType?: string;
}

export interface ShareSheet {
  open(content: SharedContent): Promise<ShareOutcome>;
}
