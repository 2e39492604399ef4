import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { IntervalPicker } from '@/app/money-movement/interval-picker/IntervalPicker';
import { exceedsWeeklyAllowance } from '@/app/money-movement/targets/exceedsWeeklyAllowance';
import { FormLoadError } from '@/app/money-movement/transfer-form/FormLoadError';
import { whenKnown } from '@/app/money-movement/transfer-form/formReads';
import { useReloadForm } from '@/app/money-movement/transfer-form/useReloadForm';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { BackButton } from '@/app/ui/header/BackButton';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Navigation, NavigationState, navigationTitle, strings } from '@/app/vocabulary';
import { FieldLabel } from '../FieldLabel';
import { useInvestmentStep } from '../useInvestmentStep';
import { useConfigurationForm } from './useConfigurationForm';

const copy = strings.INVESTMENT_FLOW;

export function InvestmentConfiguration() {
  const styles = useStyles();
  const { kycState, weeklyTransferInLeftCents } = useAccounts();
  const { setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const { draft, updateDraft, moveOn } = useInvestmentStep();
  const form = useConfigurationForm(draft);
  const { choices, isOwnAccount, pick, reads } = form;
  const reload = useReloadForm(reads);

  const handleContinue = whenKnown(reads, () => {
    if (!form.validate()) return;
    updateDraft(choices);

    const needsKyc =
      !isOwnAccount &&
      exceedsWeeklyAllowance(choices.amountCents, { kycState, weeklyTransferInLeftCents });
    if (needsKyc) void setNavigationState(NavigationState.InvestmentKYC);
    // It also tells identity verification to come back to the summary.
    setIncludeKYCFlow(needsKyc);
    moveOn(needsKyc ? Navigation.VerifyInfo : Navigation.InvestmentVerification);
  });

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton onPress={() => updateDraft(choices)} />}
      headerNavigationTitle={navigationTitle(Navigation.InvestmentConfiguration)}
      refreshCallback={reload}
      fullBleed
      toolbarButton={<ToolbarButton title={copy.CONTINUE} onPress={handleContinue} />}
      pinnedBottomComponent={
        <AppButton py1 title={copy.CONTINUE} loading={reads.loading} onPress={handleContinue} />
      }
    >
      <FormLoadError reads={reads} />
      <Block container>
        <CenteredCurrencyInput
          autoFocus={false}
          amountCents={choices.amountCents}
          setFieldValue={form.changeAmount}
          amountCentsError={form.amountError}
        />

        <FieldLabel>{copy.INVEST_IN}</FieldLabel>
        <Block mb1 px2 corner={8} style={styles.product}>
          <CustomText unmask style={styles.productName}>
            {draft.product?.descriptiveName}
          </CustomText>
        </Block>

        <FieldLabel>{copy.PAY_WITH}</FieldLabel>
        <Dropdown
          aria-label={copy.PAY_WITH}
          items={form.sources.map(({ id, label }) => ({ value: id, label }))}
          value={form.sourceId}
          labelLines={2}
          isError={Boolean(form.sourceError)}
          onSelectItem={({ value }) => pick({ sourceId: value, holdingAccountId: undefined })}
        />
        {form.sourceError && <TextInputHint errorHint errorText={form.sourceError} />}

        {!isOwnAccount && (
          <>
            <FieldLabel>{copy.TO_ACCOUNT_LABEL}</FieldLabel>
            <Dropdown
              aria-label={copy.TO_ACCOUNT_LABEL}
              items={form.holdingTargets.map(({ name, account }) => ({
                label: name ?? '',
                value: account?.id ?? '',
              }))}
              value={choices.toTarget?.account?.id}
              labelLines={2}
              onSelectItem={({ value }) => pick({ holdingAccountId: value })}
            />
          </>
        )}
        <IntervalPicker
          mt2
          isVisible={!isOwnAccount}
          interval={choices.interval.value}
          setIntervalValue={(interval) => pick({ interval })}
          startOnDate={choices.startOnDate}
          setDateValue={(startOnDate) => pick({ startOnDate })}
        />
      </Block>
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  product: { paddingVertical: 8, backgroundColor: colors.cardBackground },
  productName: { fontSize: sizes.inputText },
}));
