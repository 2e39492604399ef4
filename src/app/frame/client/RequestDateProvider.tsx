import { createContext, use, useState, type ReactNode } from 'react';

interface RequestDateContextValue {
  /** The server's clock when it last answered with an account summary. */
  startPageAccountSummaryRequestDate: Date | null;
  setStartPageAccountSummaryRequestDate: (date: Date) => void;
}

const RequestDateContext = createContext<RequestDateContextValue | null>(null);

export function RequestDateProvider({ children }: { children: ReactNode }) {
  const [date, setDate] = useState<Date | null>(null);
  const value = {
    startPageAccountSummaryRequestDate: date,
    setStartPageAccountSummaryRequestDate: setDate,
  };

  return <RequestDateContext value={value}>{children}</RequestDateContext>;
}

export function useRequestDate() {
  const value = use(RequestDateContext);
  if (!value) throw new Error('useRequestDate must be used within a RequestDateProvider');
  return value;
}
