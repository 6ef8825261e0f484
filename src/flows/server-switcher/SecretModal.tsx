import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { appVersion, baseUrl, isDev, isProd } from '@/data/client/environment';
import { graphqlErrorString } from '@/data/client/errors';
import { FastStore } from '@/data/client/fastStore';
import { useQueryOnDemand } from '@/data/operations/queryOnDemand';
import { graphql } from '@/data/schema/graphql';
import { showAlert } from '@/platform/alert';
import { restartApp } from '@/platform/restart';
import { Button } from '@/ui/buttons/Button';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Loader } from '@/ui/feedback/Loader';
import { Field } from '@/ui/fields/Field';
import { Row } from '@/ui/layout/Row';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { RegularS1 } from '@/ui/text/variants';
import { useNamedSheet } from '../named-modals/useNamedSheet';

const SECURE = /^https:\/\//;
const THIS_MACHINE = /^http:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Whether the app may talk to that server, to which it will send the stored session. */
export const isSafeServer = (address: string, inDevelopment = isDev) =>
  SECURE.test(address) || (inDevelopment && THIS_MACHINE.test(address));

const ENDPOINTS = graphql(`
  query endpoints($secret: String!) {
    endpoints(secret: $secret)
  }
`);

const STATUS = [
  ['Current URL: ', baseUrl],
  ['Production build: ', isProd ? 'YES' : 'NO'],
  ['App version: ', appVersion],
];

/** For testers: points the app at another server. The server knows the secret, the app doesn't. */
export const SecretModal = ({ onModalHide }: { onModalHide: () => void }) => {
  const sheet = useNamedSheet(onModalHide);
  const [secret, setSecret] = useState('');
  const [loadEndpoints, { data, loading }] = useQueryOnDemand(ENDPOINTS);
  const endpoints = data?.endpoints ?? [];

  const getData = () => {
    if (!secret) return showAlert('Enter secret');
    loadEndpoints({ variables: { secret } }).catch((error: unknown) =>
      showAlert(graphqlErrorString(error) ?? 'Error'),
    );
  };

  const choose = (address: string) => {
    if (!isSafeServer(address)) return showAlert('This address is not secure');
    // Read once at the next start.
    FastStore.setString('url', address);
    onModalHide();
    restartApp();
  };

  const form = (
    <>
      <Field placeholder="Enter secret" keyboardType="numeric" value={secret} onChangeText={setSecret} />
      <Button title="Get data" onPress={getData} style={styles.button} />
    </>
  );

  return (
    <CommonModal {...sheet} title="">
      <ModalBody>
        {loading && <Loader />}
        {!loading && !endpoints.length && form}
        {!loading &&
          endpoints.map((address) => (
            <SecondaryButton
              key={address}
              title={address}
              onPress={() => choose(address)}
              style={styles.address}
            />
          ))}
        {STATUS.map(([label, value]) => (
          <Row key={label} items="flex-start">
            <RegularS1>{label}</RegularS1>
            <RegularS1 flex={1}>{value}</RegularS1>
          </Row>
        ))}
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  button: { marginVertical: 16 },
  address: { width: '100%', marginBottom: 16 },
});
