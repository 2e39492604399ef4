export interface LinkedAccount {
  id: string;
  /** A text such as "checking" on iOS. Android may wrap it in a record, as its `json`. */
  subtype?: unknown;
}

export interface BankLinkResult {
  publicToken: string;
  accounts: LinkedAccount[];
}

export interface BankLink {
  /**
   * Shows the provider's screens, on which the user signs in to their bank. Resolves with null when
   * they leave without finishing, and rejects when the screens cannot be opened.
   */
  openLink(token: string): Promise<BankLinkResult | null>;
}
