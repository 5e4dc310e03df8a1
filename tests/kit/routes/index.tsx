import { Stack } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { brand } from '@/core/domain/brand';
import { ApiError } from '@/core/domain/errors';
import { BOOKING_STATUSES } from '@/core/domain/bookingStatus';
import { useI18n } from '@/core/i18n/I18nProvider';
import {
  AccountGroup,
  AccountIdentity,
  AppFooter,
  Avatar,
  Badge,
  Button,
  Card,
  CatalogIcon,
  Chip,
  confirm,
  DemoBadge,
  DemoBanner,
  Divider,
  Empty,
  ErrorState,
  FooterNote,
  Gap,
  Grid,
  HeaderTitle,
  Hero,
  IconTile,
  Input,
  ListItem,
  Loading,
  MenuRow,
  Notice,
  Price,
  QrCode,
  Query,
  Row,
  Screen,
  Section,
  Segmented,
  SpaceTopBar,
  Stars,
  StatusBadge,
  SummaryCard,
  SwitchCard,
  T,
} from '@/shell/ui';

import { sampleTexts } from '../sampleTexts';

const variants = [
  'display',
  'title',
  'heading',
  'bodyStrong',
  'body',
  'small',
  'caption',
  'eyebrow',
] as const;
const tones = ['neutral', 'info', 'success', 'warning', 'danger', 'premium'] as const;
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center' } as const;

/** Every piece of the kit in one page, to look at in each language, theme and width. */
export default function Kit() {
  const { t, locale, rtl } = useI18n();
  const text = sampleTexts[locale];
  const [place, setPlace] = useState('home');
  const [day, setDay] = useState(0);
  const [rating, setRating] = useState(0);
  const [answer, setAnswer] = useState('');
  const [refreshes, setRefreshes] = useState(0);

  const ask = async () => {
    const agreed = await confirm(text.question, text.paragraph, {
      ok: text.delete,
      cancel: t('common.cancel'),
    });
    setAnswer(agreed ? 'ok' : 'cancelled');
  };

  return (
    <>
      <Stack.Screen
        options={{ headerTitle: () => <HeaderTitle title={text.service} subtitle={text.place} /> }}
      />
      <DemoBanner />
      <SpaceTopBar subtitle={t('space.proTitle')} />
      <Screen footer={<Button title={text.send} />}>
        <Hero eyebrow={text.place} title={text.question} body={text.paragraph} />

        <Section title="T" hint={text.place} action={<DemoBadge />}>
          {variants.map((variant) => (
            <T key={variant} variant={variant}>
              {text.service}
            </T>
          ))}
          <T color="textMuted">{text.paragraph}</T>
        </Section>

        <Section title="Button">
          {(['primary', 'strong', 'urgent', 'secondary'] as const).map((variant) => (
            <Button key={variant} variant={variant} icon="calendar-outline" title={text.send} />
          ))}
          <Button title={text.send} loading />
          <Button title={text.send} disabled disabledReason />
          <View style={{ flexDirection: 'row', gap: 12 }}>
            <Button variant="secondary" title={t('common.cancel')} style={{ flex: 1 }} />
            <Button title={text.question} style={{ flex: 1 }} />
          </View>
          <Button variant="danger" title={text.delete} onPress={() => void ask()} />
          <T>{answer}</T>
        </Section>

        <Section title="Badge">
          <View style={row}>
            {tones.map((tone) => (
              <Badge key={tone} tone={tone} icon="star" label={tone} />
            ))}
            {BOOKING_STATUSES.map((status) => (
              <StatusBadge key={status} status={status} />
            ))}
          </View>
        </Section>

        <Section title="Chip">
          <View style={row}>
            {text.days.map((label, index) => (
              <Chip
                key={label}
                radio
                label={label}
                selected={index === day}
                onPress={() => setDay(index)}
              />
            ))}
            <Chip label={text.delete} disabled />
          </View>
          <Segmented
            label={text.place}
            items={[
              { value: 'home', label: text.home, icon: 'home-outline' },
              { value: 'salon', label: text.salon, icon: 'storefront-outline' },
            ]}
            value={place}
            onChange={setPlace}
          />
        </Section>

        <Section title="Input">
          <Input label={text.name} placeholder={text.person} hint={text.paragraph} />
          <Input
            label={text.phone}
            keyboardType="phone-pad"
            defaultValue="+212 6 12 34 56 78"
            error={t('errors.NETWORK')}
          />
          <Input label={text.message} multiline defaultValue={text.paragraph} />
        </Section>

        <Section title="Card">
          <Grid>
            <Card onPress={() => {}}>
              <View style={row}>
                <Avatar name={text.person} />
                <View style={{ flex: 1 }}>
                  <T variant="bodyStrong">{text.person}</T>
                  <Stars value={4.5} />
                </View>
              </View>
              <T variant="small">{text.paragraph}</T>
              <Price prefix={text.from} cents={15000} unit={text.unit} />
            </Card>
            <Card>
              <Row label={text.service} value={text.price} />
              <Row label={text.paragraph} value={text.price} />
              <Row label={text.place} value={text.paragraph} />
              <Divider />
              <Row strong label={text.total} value={text.price} />
            </Card>
          </Grid>
          <SummaryCard
            icon="cut-outline"
            title={text.service}
            subtitle={text.place}
            price={text.price}
          />
          <View style={row}>
            <IconTile name="home-outline" />
            <CatalogIcon name="unknown" />
            <Avatar name={text.person} size={96} />
            <Avatar name="" />
          </View>
        </Section>

        <Section title="ListItem">
          <ListItem icon="pin-outline" title={text.place} subtitle={text.home} onPress={() => {}} />
          <ListItem
            icon="star-outline"
            title={text.paragraph}
            right={<Badge label={text.total} />}
          />
          <Stars value={rating} onChange={setRating} size={30} />
        </Section>

        <Section title="Account">
          <AccountIdentity
            title={text.person}
            name={text.person}
            subtitle={text.phone}
            onPressName={() => {}}
            switchCard={
              <SwitchCard
                title={t('space.proTitle')}
                icon="swap-horizontal-outline"
                onPress={() => {}}
              />
            }
          />
          <AccountGroup title={text.place}>
            <MenuRow icon="heart-outline" title={text.service} onPress={() => {}} />
            <MenuRow
              icon="help-outline"
              title={text.question}
              expanded={false}
              onPress={() => {}}
            />
            <MenuRow icon="log-out-outline" title={text.delete} danger onPress={() => {}} />
          </AccountGroup>
        </Section>

        <Section title="Notice">
          {tones.map((tone) => (
            <Notice key={tone} tone={tone} text={text.paragraph} announce={false} />
          ))}
        </Section>

        <Section title={`Query ${refreshes}`}>
          <Query
            query={{
              isPending: false,
              isError: true,
              error: new ApiError('NETWORK'),
              data: text.paragraph,
              refetch: () => setRefreshes((count) => count + 1),
            }}
          >
            {(data) => <T>{data}</T>}
          </Query>
          <Loading />
          <ErrorState error={new ApiError('NOT_A_KNOWN_CODE')} onRetry={() => {}} />
          <Empty title={text.service} body={text.paragraph} action={<Button title={text.send} />} />
        </Section>

        <Section title="QrCode">
          <QrCode value="https://kavo.example/r/salon-atlas" size={200} label={text.salon} />
        </Section>
        <Gap />
        <FooterNote text={`${brand.tagline} ${rtl}`} />
        <AppFooter email="support@kavo.example" />
      </Screen>
    </>
  );
}
